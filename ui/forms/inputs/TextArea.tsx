import type { ComponentProps } from "react";
import { cn } from "../../cn";
import { useKeyboardAwareFocus } from "../../keyboard/useKeyboardAwareFocus";
import { CharactersLeft } from "../CharactersLeft";
import { InputWrapper } from "../InputWrapper";
import type { InputStatus } from "../useInputState";

interface TextAreaProps extends ComponentProps<"textarea"> {
  error?: boolean;
  status?: InputStatus;
  resizable?: boolean;
  /** Inside a FormField: says how much may still be written, by the form's schema. */
  charactersLeft?: boolean | ((count: number) => string);
}

export const TextArea = ({
  status,
  error = status === "error",
  disabled = false,
  resizable = true,
  charactersLeft = false,
  rows = 4,
  onFocus,
  className,
  ...props
}: TextAreaProps) => {
  const keyboard = useKeyboardAwareFocus();
  return (
    <div className="flex w-full flex-col gap-1.5">
      <InputWrapper
        state={disabled ? "disabled" : error ? "error" : "default"}
        className="input-wrapper--area"
      >
        <textarea
          {...props}
          rows={rows}
          disabled={disabled}
          aria-invalid={error || undefined}
          className={cn(!resizable && "resize-none", className)}
          onFocus={(event) => {
            keyboard.onFocus(event);
            onFocus?.(event);
          }}
        />
      </InputWrapper>
      {charactersLeft && props.name && (
        <CharactersLeft
          name={props.name}
          say={charactersLeft === true ? undefined : charactersLeft}
        />
      )}
    </div>
  );
};
