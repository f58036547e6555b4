import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { fundedShare } from "./fundedShare";

interface FundedAmountProps {
  amounts: Parameters<typeof fundedShare>[0];
  i18nKey: "CartSubventionManager.financed" | "CartAllSubventionsPanel.financed";
  bold?: boolean;
}

/** The part of the cart that allowances pay, in words and as a bar. */
export const FundedAmount = ({ amounts, i18nKey, bold = false }: FundedAmountProps) => {
  const formatMoney = useFormatMoney();
  const { funded, total, percent } = fundedShare(amounts);
  return (
    <div className="flex flex-col gap-2">
      <Text bold={bold} className="tabular-nums">
        <Translation
          i18nKey={i18nKey}
          count={funded / 100}
          values={{ funded: formatMoney(funded), total: formatMoney(total) }}
          components={{ funded: <strong className="text-primary-dark" /> }}
        />
      </Text>
      <ProgressBar variant="advanced" value={percent} />
    </div>
  );
};
