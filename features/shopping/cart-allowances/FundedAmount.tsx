import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { FundedCart } from "./fundedCart";
import { fundedShare } from "./fundedShare";
import type { SubventionsSwitch } from "./useSubventionsSwitch";

export interface FundingProps extends SubventionsSwitch {
  cart: FundedCart;
}

interface FundedAmountProps extends FundingProps {
  heading: ReactNode;
  /** Where its texts stand. */
  texts: "CartSubventionManager" | "CartAllSubventionsPanel";
  bold?: boolean;
}

/** Switches allowances on or off, and tells what they pay of the cart, in words and as a bar. */
export const FundedAmount = ({
  cart,
  toggleSubventions,
  isSwitching,
  heading,
  texts,
  bold = false,
}: FundedAmountProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { funded, total, percent } = fundedShare(cart.amounts);
  return (
    <div className="flex flex-col gap-4">
      <div className="flex items-center justify-between gap-4">
        {heading}
        <Toggle
          aria-label={t(`${texts}.title`)}
          checked={cart.useSubventions}
          aria-disabled={isSwitching}
          onChange={toggleSubventions}
        />
      </div>
      <div className="flex flex-col gap-2">
        <Text bold={bold} className="tabular-nums">
          <Translation
            i18nKey={`${texts}.financed`}
            count={funded / 100}
            values={{ funded: formatMoney(funded), total: formatMoney(total) }}
            components={{ funded: <strong className="text-primary-dark" /> }}
          />
        </Text>
        <ProgressBar variant="advanced" value={percent} />
      </div>
    </div>
  );
};
