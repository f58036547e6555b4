/*
 * Wraps a NumberInput and shows an error line while its value is NaN. The caller holds the value,
 * and the handlers from useTakeBack sit on the wrapper around both.
 */
import { useId } from "react";
import { Text } from "../../text/Text";
import { useFormTexts } from "../useFormTexts";
import { NumberInput, type NumberInputProps } from "./NumberInput";
import { useTakeBack } from "./useTakeBack";

/** A number that stands in no form's field, and says itself when its text is no number. */
export const LoneNumberInput = ({
  status,
  "aria-describedby": describedBy,
  ...props
}: NumberInputProps) => {
  const t = useFormTexts();
  // Names the error line, which replaces the caller's description while the value is wrong.
  const id = useId();
  const { value = null, onChange } = props;
  // An empty field is null, which Number.isNaN doesn't convert, so it is not wrong.
  const isWrong = Number.isNaN(value);
  const handlers = useTakeBack(value, isWrong, onChange);
  return (
    <div role="presentation" data-unread={isWrong || undefined} className="contents" {...handlers}>
      <NumberInput
        {...props}
        status={isWrong ? "error" : status}
        aria-invalid={isWrong || status === "error" || undefined}
        aria-describedby={isWrong ? id : describedBy}
      />
      {isWrong && (
        <Text id={id} role="alert" type="caption" className="mt-1.5 text-error">
          {t("forms:errors.number")}
        </Text>
      )}
    </div>
  );
};
