/*
 * Builds the date, reference, amount and status columns for the table of transfers. Headings and
 * tooltip words come from translations, amounts go through the euro formatter, and the status is
 * left to TransferStatus. The array is made anew on each call, so its identity can't serve as a
 * stable dependency.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { DataColumn } from "../../../ui/tables/columns";
import type { SubventionWalletTransfersListItemFragment } from "./CompanyAllowancesPage.generated";
import { TransferStatus } from "./TransferStatus";

/**
 * Calls hooks itself, so it must be called while a component renders, as TransfersListNoAlias
 * does.
 */
export const useTransferColumns = (): DataColumn<SubventionWalletTransfersListItemFragment>[] => {
  const { t } = useTranslation("translation", { keyPrefix: "transfersListNoAlias" });
  const formatMoney = useFormatMoney("EUR");
  // Joins the creation and update dates into one line for the tooltip. It formats updatedAt
  // without a check, so it may be called only for a transfer that has one.
  const dates = ({ createdAt, updatedAt }: SubventionWalletTransfersListItemFragment) =>
    `${t("date.tooltip.arg1")} ${formatDate(createdAt, "L")}, ${t("date.tooltip.arg2")} ${formatDate(updatedAt, "L")}`;
  return [
    {
      id: "createdAt",
      header: t("headers.date"),
      // The check of updatedAt guards the call of dates; a transfer without an update shows its
      // creation date alone, with no icon.
      cell: (transfer) => (
        <span className="flex items-center gap-1 whitespace-nowrap">
          {formatDate(transfer.createdAt, "L")}
          {transfer.updatedAt && (
            <Tooltip label={dates(transfer)} placement="top">
              <KitIcon name="InfoCircleOutline" className="text-neutral-medium" />
            </Tooltip>
          )}
        </span>
      ),
    },
    { id: "reference", header: t("headers.ref"), cell: ({ wireReference }) => wireReference },
    {
      id: "amount",
      header: t("headers.amount"),
      cell: ({ declaredDebitedFundsAmount }) => (
        <strong className="whitespace-nowrap">{formatMoney(declaredDebitedFundsAmount)}</strong>
      ),
    },
    {
      id: "status",
      header: t("headers.status"),
      cell: ({ status }) => <TransferStatus status={status} />,
    },
  ];
};
