import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { legalNoticeOf, type FundEdge } from "./fundedCart";

interface FundChoiceProps {
  edge: FundEdge;
  checked: boolean;
  onToggle: () => void;
}

export const FundChoice = ({ edge, checked, onToggle }: FundChoiceProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { node, maxCartEligibleAmount, remainingSubventionAmount } = edge;
  const legalNotice = legalNoticeOf(edge);
  return (
    <li className="py-4">
      <div className="flex items-center justify-between gap-4">
        <div className="min-w-0">
          <Text type="heading-4" as="h3" className="wrap-anywhere">
            {node.name}
          </Text>
          <Text className="mt-0.5 text-neutral-dark tabular-nums">
            <Translation
              i18nKey="CartSubventionsDetailsPanel.funded"
              count={maxCartEligibleAmount / 100}
              values={{
                funded: formatMoney(maxCartEligibleAmount),
                total: formatMoney(remainingSubventionAmount),
              }}
              components={{ funded: <strong className="text-primary-dark" /> }}
            />
          </Text>
        </div>
        <Toggle aria-label={node.name} checked={checked} onChange={onToggle} />
      </div>
      {legalNotice && (
        <details className="group mt-2 text-caption">
          <summary className="flex min-h-6 w-fit cursor-pointer items-center gap-1.5 rounded-sm font-semibold text-neutral-dark [&::-webkit-details-marker]:hidden">
            {t("CartSubventionsDetailsPanel.legal.notice")}
            <KitIcon
              name="ChevronDownOutline"
              className="transition-transform group-open:rotate-180"
            />
          </summary>
          <p className="mt-2 rounded-lg bg-neutral-lightest p-3 wrap-anywhere">{legalNotice}</p>
        </details>
      )}
    </li>
  );
};
