import { cn } from "../../cn";
import { TextField, type TextFieldProps } from "../TextField";

/** For a code from a message: phones offer it above the keyboard, and it can be pasted. */
export const OneTimeCodeField = ({ inputClassName, ...props }: Omit<TextFieldProps, "type">) => (
  <TextField
    autoComplete="one-time-code"
    inputMode="numeric"
    autoCapitalize="characters"
    autoCorrect="off"
    spellCheck={false}
    inputClassName={cn("font-semibold tracking-[0.3em] tabular-nums", inputClassName)}
    {...props}
  />
);
