import { useId, useState } from "react";
import { isValidDate } from "../../../../core/dates/dates";
import { Text } from "../../../text/Text";
import { pressEnd } from "../../pressEnd";
import { useFormTexts } from "../../useFormTexts";
import { useTakeBack } from "../useTakeBack";
import { DatePicker, type DatePickerProps } from "./DatePicker";

/** A day that stands in no form's field, and says itself when its text is no day. */
export const LoneDatePicker = ({
  value = null,
  onChange,
  status,
  "aria-describedby": describedBy,
  ...props
}: DatePickerProps) => {
  const t = useFormTexts();
  const id = useId();
  // Half a day isn't wrong yet.
  const [isTyping, setIsTyping] = useState(false);
  const isUnread = Boolean(value) && !isValidDate(value);
  const isWrong = isUnread && !isTyping;
  const { onFocus, onKeyDown } = useTakeBack(value, isUnread, onChange);
  const finish = async () => {
    await pressEnd();
    setIsTyping(false);
  };
  return (
    <div
      role="presentation"
      data-unread={isUnread || undefined}
      className="contents"
      onFocus={onFocus}
      onKeyDown={(event) => {
        if (event.key === "Enter") void finish();
        onKeyDown(event);
      }}
    >
      <DatePicker
        {...props}
        value={value}
        onChange={(day) => {
          setIsTyping(true);
          onChange?.(day);
        }}
        onBlur={() => void finish()}
        status={isWrong ? "error" : status}
        aria-invalid={isWrong || status === "error" || undefined}
        aria-describedby={isWrong ? id : describedBy}
      />
      {isWrong && (
        <Text id={id} role="alert" type="caption" className="mt-1.5 text-error">
          {t("forms:errors.day")}
        </Text>
      )}
    </div>
  );
};
