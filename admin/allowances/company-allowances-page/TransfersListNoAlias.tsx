/*
 * Draws transfers in a DataTable with the columns of useTransferColumns and a
 * SubventionTransferSummary as the detail of a row. The parent picks it when the banking alias
 * feature is off and the query has no status filter, hence the status column.
 */
import { useTranslation } from "react-i18next";
import { DataTable } from "../../../ui/tables/DataTable";
import { SubventionTransferSummary } from "../company-wallet-crediting/SubventionTransferSummary";
import type { TransfersListProps } from "./TransfersListBankAlias";
import { useTransferColumns } from "./useTransferColumns";

/** Declared transfers, each with what its bank form needs. */
export const TransfersListNoAlias = ({ transfers }: TransfersListProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "transfersListNoAlias" });
  const columns = useTransferColumns();
  // The placeholder can be null because the parent handles an empty list itself. The table scrolls
  // within half the viewport's height, which keeps the button for more rows near.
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
