/*
 * Formats an amount in euros and sets its currency sign in a smaller type, at the end for French
 * and at the start for other languages.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Unit } from "./Figure";

/** An amount in cents whose currency sign stands back. */
export const Balance = ({ amount }: { amount: number }) => {
  const { language } = useTranslation().i18n;
  const text = useFormatMoney("EUR")(amount);
  // The cut is one character wide, so the sign has to be the outermost character: "€12.50" is
  // split into "€" and "12.50".
  return language.startsWith("fr") ? (
    <span>
      {text.slice(0, -1)}
      <Unit>{text.slice(-1)}</Unit>
    </span>
  ) : (
    <span>
      <Unit>{text.slice(0, 1)}</Unit>
      {text.slice(1)}
    </span>
  );
};
