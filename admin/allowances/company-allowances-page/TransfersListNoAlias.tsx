import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import { SubventionTransferSummary } from "../company-wallet-crediting/SubventionTransferSummary";
import type { SubventionWalletTransfersListItemFragment } from "./CompanyAllowancesPage.generated";
import type { TransfersListProps } from "./TransfersListBankAlias";
import { TransferStatus } from "./TransferStatus";

/** Declared transfers, each with what its bank form needs. */
export const TransfersListNoAlias = ({ transfers }: TransfersListProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "transfersListNoAlias" });
  const formatMoney = useFormatMoney("EUR");
  const dates = ({ createdAt, updatedAt }: SubventionWalletTransfersListItemFragment) =>
    `${t("date.tooltip.arg1")} ${formatDate(createdAt, "L")}, ${t("date.tooltip.arg2")} ${formatDate(updatedAt, "L")}`;
  const columns: DataColumn<SubventionWalletTransfersListItemFragment>[] = [
    {
      id: "createdAt",
      header: t("headers.date"),
      cell: (transfer) => (
        <span className="flex items-center gap-1">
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
  return (
    <DataTable
      label={t("label")}
      columns={columns}
      rows={transfers}
      rowKey={({ id }) => id}
      placeholder={null}
      renderDetail={(transfer) => <SubventionTransferSummary transfer={transfer} />}
      className="max-h-[50vh] overflow-y-auto"
    />
  );
};
