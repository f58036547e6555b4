/*
 * Draws transfers as a plain table of date and amount, in the order in which they are passed. It
 * shows no status, which holds because the parent filters for SUCCEEDED whenever it picks this
 * component. Its props type is shared with TransfersListNoAlias, so the parent can choose either
 * one and render it in the same way.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import type { SubventionWalletTransfersListItemFragment } from "./CompanyAllowancesPage.generated";

export interface TransfersListProps {
  /**
   * With no transfers only the header row would be drawn; SubventionWalletTransfersList shows its
   * own empty state before it gets that far.
   */
  transfers: readonly SubventionWalletTransfersListItemFragment[];
}

/** Transfers to the wallet's own account: all of them have arrived. */
export const TransfersListBankAlias = ({ transfers }: TransfersListProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "transfersListBankAlias" });
  const formatMoney = useFormatMoney("EUR");
  return (
    <table className="w-full text-body tabular-nums">
      <thead className="text-caption text-neutral-dark uppercase">
        <tr>
          <th scope="col" className="px-3 py-2 text-left font-semibold">
            {t("date")}
          </th>
          <th scope="col" className="px-3 py-2 text-right font-semibold">
            {t("amount")}
          </th>
        </tr>
      </thead>
      <tbody>
        {transfers.map(({ id, createdAt, declaredDebitedFundsAmount }) => (
          <tr key={id} className="odd:bg-neutral-lightest">
            <td className="rounded-l-lg px-3 py-3">{formatDate(createdAt, "L")}</td>
            <td className="rounded-r-lg px-3 py-3 text-right font-bold">
              {formatMoney(declaredDebitedFundsAmount)}
            </td>
          </tr>
        ))}
      </tbody>
    </table>
  );
};
