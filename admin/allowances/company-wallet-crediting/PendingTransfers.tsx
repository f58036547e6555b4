/*
 * Shows one line with the total of the transfers that are still pending, and an info button whose
 * tooltip breaks that total down. The sums and the split come from pendingLines; this component
 * formats dates and money and joins the parts into the tooltip's text. It holds no state and
 * renders nothing when there is no pending amount.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionWalletCreditingTransferFragment } from "./CompanyWalletCrediting.generated";
import { pendingLines } from "./pendingLines";

interface PendingTransfersProps {
  /**
   * Undefined is treated as an empty list, so a parent can pass the query's nodes through as they
   * are.
   */
  transfers: readonly SubventionWalletCreditingTransferFragment[] | undefined;
  /**
   * Passed separately from the list's length: pendingLines takes the three listed transfers off it
   * to count the others, so 5 gives 2.
   */
  totalCount: number;
}

/** What has been declared and hasn't arrived yet. */
export const PendingTransfers = ({ transfers = [], totalCount }: PendingTransfersProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionWalletCreditingForm" });
  const formatMoney = useFormatMoney();
  const { amount, listed, others } = pendingLines(transfers, totalCount);
  // An empty list sums to 0, and the line and its button then disappear together.
  if (!amount) return null;
  // One string for each tooltip line. Five transfers of 1, 20, 300, 4000 and 50000 cents with a
  // total count of 5 give three dated lines, then a fourth for 2 others worth 54000 cents. The
  // line breaks put in by the join show only because the tooltip has whitespace-pre-line.
  const lines = [
    ...listed.map(
      ({ createdAt, wireReference, declaredDebitedFundsAmount }) =>
        `${formatDate(createdAt, "L")} - ${wireReference} : ${formatMoney(declaredDebitedFundsAmount)}`,
    ),
    ...(others
      ? [
          `+ ${others.count} ${t("oderTransfers", { count: others.count })} : ${formatMoney(others.amount)}`,
        ]
      : []),
  ];
  return (
    <div className="flex items-center gap-2">
      <Text>
        <Translation
          i18nKey="translation:SubventionWalletCreditingForm.pendingFund.text"
          values={{ pendingFund: formatMoney(amount) }}
          components={{ funded: <strong /> }}
        />
      </Text>
      <Tooltip
        label={lines.join("\n")}
        placement="top"
        opensAtPress
        innerClassname="whitespace-pre-line tabular-nums"
        className="shrink-0"
      >
        <button
          type="button"
          aria-label={t("pendingFund.details")}
          className="grid size-6 place-items-center"
        >
          <KitIcon name="InfoCircleOutline" />
        </button>
      </Tooltip>
    </div>
  );
};
