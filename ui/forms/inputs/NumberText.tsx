import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { ValueControl } from "../binding";
import { TextField, type TextFieldProps } from "../TextField";
import { dropGroups } from "./dropGroups";
import { isWhole, readNumber, type NumberKind } from "./readNumber";
import { replaceText } from "./replaceText";
import { writeNumber } from "./writeNumber";

export interface NumberTextProps
  extends
    Omit<TextFieldProps, "defaultValue" | "value" | "onChange" | "onBlur" | "ref" | "type">,
    // NaN stands for a text that is no number: it stays in the field, and no rule lets it pass.
    ValueControl<number | null> {}

interface KindProps {
  kind: NumberKind;
  /** Further decimals are rounded away; 0 leaves them all. */
  fractionDigits?: number;
}

/** A key that takes something away or adds a digit, and no new text that was pasted or filled in. */
const isOneKey = (event: Event) =>
  event instanceof InputEvent &&
  (event.inputType.startsWith("delete") || /^\d$/.test(event.data ?? ""));

/** The text field under all numbers. What is typed stays as it is until the field is left. */
export const NumberText = ({
  ref,
  kind,
  fractionDigits = 0,
  value = null,
  onChange,
  onFocus,
  onBlur,
  ...props
}: NumberTextProps & KindProps) => {
  const { language } = useTranslation().i18n;
  const [isFocused, setIsFocused] = useState(false);
  const [typed, setTyped] = useState<string>();

  const read = (text: string) => {
    const number = readNumber(text, kind, language);
    return number && fractionDigits ? Number(number.toFixed(fractionDigits)) : number;
  };
  // A value that came from elsewhere takes the place of the text.
  const isCurrent = typed !== undefined && Object.is(read(typed), value);
  const text = isCurrent
    ? typed
    : writeNumber(value, kind, language, kind === "money" && !isFocused);

  return (
    <TextField
      inputMode={isWhole(kind) ? "numeric" : "decimal"}
      autoComplete="off"
      {...props}
      ref={ref}
      value={text}
      onChange={({ target, nativeEvent }) => {
        if (typed !== undefined && isOneKey(nativeEvent))
          replaceText(target, dropGroups(typed, target.value, kind, language));
        const number = read(target.value);
        // Filled in by the browser, it is as good as left.
        setTyped(isFocused || Number.isNaN(number) ? target.value : undefined);
        if (!Object.is(number, value)) onChange?.(number);
      }}
      onFocus={(event) => {
        const { target } = event;
        // Once a script that focuses and selects has done both, and before anything is drawn.
        queueMicrotask(() => {
          if (document.activeElement !== target) return;
          if (!isCurrent) replaceText(target, writeNumber(value, kind, language));
          setIsFocused(true);
        });
        onFocus?.(event);
      }}
      onBlur={() => {
        setIsFocused(false);
        if (!Number.isNaN(value)) setTyped(undefined);
        // The text was forgotten with an earlier screen. In a form one sees that nothing is left; a
        // criterion without a number would be for everybody, and stays wrong.
        else if (!text && props.name) onChange?.(null);
        onBlur?.();
      }}
    />
  );
};
