/*
 * Renders an input in the shared frame, with a count of remaining characters, a password reveal
 * button or the caller's decorator at its right. The text stays with the element or the caller;
 * the copy kept here serves only the count. A change is handled at once or after a pause in
 * typing, and Enter and blur flush what is pending. Focus and hover run through useInputState,
 * whose state colours both the frame and the count.
 */
import {
  useLayoutEffect,
  useRef,
  useState,
  type ChangeEvent,
  type ComponentProps,
  type MouseEventHandler,
} from "react";
import { cn } from "../cn";
import { useDebouncedCallback } from "../hooks/useDebouncedCallback";
import { useKeyboardAwareFocus } from "../keyboard/useKeyboardAwareFocus";
import { mergeRefs } from "../mergeRefs";
import { Text } from "../text/Text";
import { InputWrapper, type Decorator } from "./InputWrapper";
import { PasswordReveal } from "./PasswordReveal";
import { useInputState, type InputState, type InputStatus } from "./useInputState";

export interface TextFieldProps extends Omit<
  ComponentProps<"input">,
  "onMouseEnter" | "onMouseLeave"
> {
  status?: InputStatus | undefined;
  decoratorLeft?: Decorator | undefined;
  decoratorRight?: Decorator | undefined;
  /** Counts what remains; the text may still be longer. */
  characterLimit?: number;
  /** Changes are handled once typing has paused this long, in ms. */
  debounceDelay?: number;
  /**
   * Retyped because these two are attached to the frame and not to the input.
   */
  onMouseEnter?: MouseEventHandler<HTMLElement>;
  onMouseLeave?: MouseEventHandler<HTMLElement>;
  /**
   * For the input element; `className` goes to the frame.
   */
  inputClassName?: string;
}

/**
 * Disabled outranks an overrun. At exactly 0 remaining the text still fits, so the error colour
 * starts at -1.
 */
const countColor = (remaining: number, state: InputState, disabled: boolean) => {
  if (disabled) return "text-neutral-medium";
  if (remaining < 0) return "text-error";
  return state === "focused" || state === "hovered" ? "text-neutral-dark" : "text-neutral-medium";
};

export const TextField = ({
  ref,
  type = "text",
  status,
  disabled = false,
  decoratorLeft,
  decoratorRight,
  characterLimit,
  debounceDelay = 0,
  onChange,
  onFocus,
  onBlur,
  onMouseEnter,
  onMouseLeave,
  className,
  inputClassName,
  ...props
}: TextFieldProps) => {
  const input = useRef<HTMLInputElement>(null);
  const [counted, setCounted] = useState("");
  const [revealed, setRevealed] = useState(false);
  const { state, handlers } = useInputState({
    onFocus,
    onBlur,
    onMouseEnter,
    onMouseLeave,
    disabled,
    status,
  });
  const keyboard = useKeyboardAwareFocus();

  // A form writes its first value into the element itself.
  useLayoutEffect(() => setCounted(input.current?.value ?? ""), []);

  // The count is set here too, so with a debounceDelay it lags behind the text until the pause or
  // a flush.
  const change = (event: ChangeEvent<HTMLInputElement>) => {
    setCounted(event.target.value);
    onChange?.(event);
  };
  // With a delay of 0 the input calls `change` directly, and the flushes below find nothing
  // pending.
  const laterChange = useDebouncedCallback(change, debounceDelay);

  // The limit is looked at first: a password field with a characterLimit shows the count and no
  // reveal button.
  const right = () => {
    if (characterLimit !== undefined) {
      // A limit of 10 with 12 characters typed gives -2. `length` counts UTF-16 units, so one
      // emoji can use up two or more.
      const remaining = characterLimit - counted.length;
      return (
        <Text as="span" className={cn("tabular-nums", countColor(remaining, state, disabled))}>
          {remaining}
        </Text>
      );
    }
    if (type !== "password") return decoratorRight;
    return <PasswordReveal revealed={revealed} onToggle={() => setRevealed(!revealed)} size={16} />;
  };

  return (
    <InputWrapper
      state={state}
      decoratorLeft={decoratorLeft}
      decoratorRight={right()}
      className={className}
      onMouseEnter={handlers.onMouseEnter}
      onMouseLeave={handlers.onMouseLeave}
      onClick={() => input.current?.focus()}
    >
      <input
        {...props}
        ref={mergeRefs(input, ref)}
        type={revealed ? "text" : type}
        disabled={disabled}
        aria-disabled={disabled || undefined}
        className={inputClassName}
        onChange={debounceDelay ? laterChange : change}
        onKeyDown={(event) => {
          // Enter submits the form: what was typed last must be in it.
          if (event.key === "Enter") laterChange.flush();
          // This handler replaces the one spread from `props`, so the caller's has to be called by
          // hand.
          props.onKeyDown?.(event);
        }}
        onFocus={(event) => {
          keyboard.onFocus(event);
          handlers.onFocus(event);
        }}
        onBlur={(event) => {
          // Must come before the caller's onBlur is handed the event, or a check made on blur
          // would miss the last text typed.
          laterChange.flush();
          handlers.onBlur(event);
        }}
      />
    </InputWrapper>
  );
};
