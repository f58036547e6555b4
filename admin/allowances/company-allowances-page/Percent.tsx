import { useTranslation } from "react-i18next";
import { numberFormat } from "../../../core/money/numberFormat";
import { Unit } from "./Figure";

/** A share as a large number, its sign as small and as near as the language has it. */
export const Percent = ({ value }: { value: number }) => {
  const { i18n } = useTranslation();
  return (
    <span>
      {numberFormat(i18n.language, { style: "percent" })
        .formatToParts(value / 100)
        .map(({ type, value: text }) =>
          type === "percentSign" ? <Unit key={type}>{text}</Unit> : text,
        )}
    </span>
  );
};
