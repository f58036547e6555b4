import { useState } from "react";
import { useController } from "react-hook-form";
import { TextField, type TextFieldProps } from "../../../ui/forms/TextField";
import { formatTyped, toE164 } from "./mobileNumbers";

interface PhoneNumberInputProps extends Omit<TextFieldProps, "onChange" | "type" | "value"> {
  name?: string;
}

/** A phone number, held with its country's code: the field shows it so once it is left. */
export const PhoneNumberInput = ({ name = "", ...props }: PhoneNumberInputProps) => {
  const { field } = useController({ name });
  // While somebody types, the text is theirs: rewriting it would move the cursor.
  const [typed, setTyped] = useState<string>();

  return (
    <TextField
      {...props}
      ref={field.ref}
      name={name}
      type="tel"
      value={typed ?? formatTyped(String(field.value ?? ""))}
      onChange={({ target }) => {
        const atEnd = target.selectionStart === target.value.length;
        const isLonger = target.value.length > (typed ?? "").length;
        setTyped(atEnd && isLonger ? formatTyped(target.value) : target.value);
        field.onChange(toE164(target.value));
      }}
      onBlur={() => {
        setTyped(undefined);
        field.onBlur();
      }}
    />
  );
};
PhoneNumberInput.usesController = true as const;
