import { useLayoutEffect, useRef } from "react";
import { TextField, type TextFieldProps } from "../../TextField";

interface TimeFieldProps extends Omit<TextFieldProps, "ref" | "type" | "value" | "onChange"> {
  /** "HH:mm", or nothing. */
  value: string;
  /** Hears whole times only. */
  onChange: (time: string) => void;
}

/**
 * A time of day. While somebody writes, nothing is written back: half a time reads as none, and
 * Firefox would take the other half away.
 */
export const TimeField = ({ value, onChange, ...props }: TimeFieldProps) => {
  const input = useRef<HTMLInputElement>(null);
  const show = () => {
    if (input.current && input.current.value !== value) input.current.value = value;
  };
  useLayoutEffect(() => {
    if (document.activeElement !== input.current) show();
  });

  return (
    <TextField
      {...props}
      ref={input}
      type="time"
      onChange={({ target }) => target.value && onChange(target.value)}
      onBlur={show}
    />
  );
};
