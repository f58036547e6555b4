/*
 * Renders a text, password or search input in the shared frame and picks what stands at its right
 * by type: a reveal button, a search icon, or a euro sign or count. Whether it is focused and
 * revealed is kept here; the frame's state is worked out from that, `error` and `disabled` on each
 * render. The value is not tracked and passes through with the remaining props.
 */
import { useState, type ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { useKeyboardAwareFocus } from "../keyboard/useKeyboardAwareFocus";
import { inputAdornmentText } from "./inputAdornmentText";
import { InputWrapper } from "./InputWrapper";
import { PasswordReveal } from "./PasswordReveal";
import type { InputStatus } from "./useInputState";

export interface TextInputProps extends ComponentProps<"input"> {
  /**
   * Outranks `status`, which only supplies its default: `error={false}` with status "error" shows
   * no error.
   */
  error?: boolean;
  /**
   * Only "error" has an effect here; another status leaves the frame as it is.
   */
  status?: InputStatus | undefined;
  transparentBorders?: boolean;
  noBorder?: boolean;
  /** On light grey in place of white. */
  iridescent?: boolean;
  /** Takes no pointer; a password then offers to be changed. */
  lock?: boolean;
  icon?: "euro";
  counter?: string | number;
}

/**
 * Just two types reach the element: "search" comes out as "text" too, and gets its role and Enter
 * key hint separately.
 */
const resolvePasswordInputType = (type: string, revealed: boolean) =>
  type === "password" && !revealed ? "password" : "text";

/**
 * Without suspense, a missing translation file doesn't hold back the field around this label.
 */
const UpdateLabel = () => {
  const { t } = useTranslation(undefined, { useSuspense: false });
  return <span>{t("account.general.editProfileForm.fields.password.modify")}</span>;
};

export const TextInput = ({
  type = "text",
  status,
  error = status === "error",
  disabled = false,
  transparentBorders = false,
  noBorder = false,
  iridescent = false,
  lock = false,
  icon,
  counter,
  onFocus,
  onBlur,
  className,
  ...props
}: TextInputProps) => {
  const [focused, setFocused] = useState(false);
  const [revealed, setRevealed] = useState(false);
  const keyboard = useKeyboardAwareFocus();
  // Empty for all types but "text", so nothing is added beside the reveal button or the search
  // icon. A counter of 0 becomes "0", which is a truthy string and is therefore drawn.
  const adornment = inputAdornmentText(icon, type, counter);
  // An error outranks the focus. Disabled outranks both in the frame, though aria-invalid still
  // follows `error`.
  const ownState = error ? "error" : focused ? "focused" : "default";

  return (
    <InputWrapper
      state={disabled ? "disabled" : ownState}
      className={cn(
        transparentBorders && !error && "border-transparent",
        noBorder && "border-0",
        iridescent && "bg-neutral-lightest",
        className,
      )}
      decoratorRight={
        <>
          {type === "password" && (
            <PasswordReveal revealed={revealed} onToggle={() => setRevealed(!revealed)} size={24}>
              {lock && <UpdateLabel />}
            </PasswordReveal>
          )}
          {type === "search" && (
            <KitIcon
              name="SpecialSearchOutline"
              size={24}
              className={cn(
                "pointer-events-none shrink-0",
                disabled ? "text-neutral-medium" : "text-primary-dark",
              )}
            />
          )}
          {adornment && (
            <span className={focused ? "text-primary-dark" : "text-neutral-medium"}>
              {adornment}
            </span>
          )}
        </>
      }
    >
      <input
        {...props}
        type={resolvePasswordInputType(type, revealed)}
        {...(type === "search" && { role: "searchbox", enterKeyHint: "search" as const })}
        disabled={disabled}
        aria-invalid={error || undefined}
        className={cn(lock && "pointer-events-none")}
        onFocus={(event) => {
          setFocused(true);
          keyboard.onFocus(event);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
          // A password doesn't stay readable once the field is left. The reveal button prevents
          // the default of mousedown, so pressing it with the mouse causes no blur that would undo
          // the toggle.
          setRevealed(false);
        }}
      />
    </InputWrapper>
  );
};
