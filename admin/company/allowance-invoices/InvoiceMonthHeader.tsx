import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface InvoiceMonthHeaderProps {
  title: string;
  /** In cents. */
  total: number;
}

/** A month and what it cost; muted when that is nothing. */
export const InvoiceMonthHeader = ({ title, total }: InvoiceMonthHeaderProps) => {
  const formatMoney = useFormatMoney();
  return (
    <div className="flex items-center gap-3">
      <KitIcon name="InvoiceOutline" size={24} className="shrink-0" />
      <Text semibold as="h4" className="grow">
        {title}
      </Text>
      <Text semibold className="shrink-0 tabular-nums">
        {formatMoney(total, "EUR", true)}
      </Text>
    </div>
  );
};
