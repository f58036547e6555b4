import { useTranslation } from "react-i18next";
import { currencySymbol } from "../../../core/money/money";
import { NumberText, type NumberTextProps } from "./NumberText";

export interface EuroInputProps extends NumberTextProps {
  currency?: string;
}

/** An amount that is kept in euros, as the papers that it is copied from have it. */
export const EuroInput = ({ currency = "EUR", ...props }: EuroInputProps) => {
  const { language } = useTranslation().i18n;
  return (
    <NumberText
      {...props}
      kind="money"
      decoratorRight={
        <span className="text-neutral-medium">{currencySymbol(language, currency)}</span>
      }
    />
  );
};
EuroInput.bindsValue = true as const;
