/*
 * Leads the company from a form to the bank details of the transfer it has declared. The query
 * supplies the wallet's user and its pending transfers; the form returns an amount, and the
 * mutation turns that into a transfer. Storing the transfer in local state switches the view to
 * the summary. If declaring fails, the form stays and the pending list is loaded again.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { Alert } from "../../../ui/feedback/Alert";
import { QueryError } from "../../../ui/feedback/QueryError";
import {
  useSubventionWalletCreditingCreateBankwireMutation,
  useSubventionWalletNoBankingAliasQuery,
  type SubventionTransferSummaryFragment,
} from "./CompanyWalletCrediting.generated";
import type { SubventionWalletCreditingProps } from "./SubventionWalletCrediting";
import { SubventionWalletCreditingForm } from "./SubventionWalletCreditingForm";
import { SubventionWalletCreditingSummary } from "./SubventionWalletCreditingSummary";

/** A transfer is declared first; the provider then says where it must go, and with which reference. */
export const SubventionWalletNoBankingAlias = ({
  onCloseModal,
  recommendedFund,
  totalSubventionBudget,
}: SubventionWalletCreditingProps) => {
  const { t } = useTranslation("translation");
  const { id: companyId } = useSelectedCompany();
  // Undefined until a declaration succeeds. It is local state, so unmounting the component forgets
  // it and the next opening begins with the form.
  const [declared, setDeclared] = useState<SubventionTransferSummaryFragment>();
  const { data, loading, error, refetch } = useSubventionWalletNoBankingAliasQuery({
    variables: { companyId, filter: { status: { is: "CREATED" } } },
    // Those that have arrived meanwhile wait no longer, and would stay in a stored list.
    fetchPolicy: "no-cache",
  });
  const [create] = useSubventionWalletCreditingCreateBankwireMutation();
  // The mutation needs this user's id, so the form is reached only once the user is known.
  const user = data?.company?.mangopayUser;

  // Comes before the checks on the query, so that no loading or error state can take the bank
  // details away once they are there.
  if (declared)
    return <SubventionWalletCreditingSummary transfer={declared} onCloseModal={onCloseModal} />;
  if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;
  // Without a user, either the query is still running or the company has none. In the second case
  // nothing can be declared, and the message with a close button replaces the form.
  if (!user)
    return loading ? (
      <Loader className="mx-auto my-12" />
    ) : (
      <>
        <Alert color="danger">
          {t("subventionWalletNoBankingAlias.noTransfert")}{" "}
          <strong>{t("subventionWalletNoBankingAlias.callAdministrator")}</strong>
        </Alert>
        <Button fluid variant="stroke" color="neutral" onClick={onCloseModal} className="mt-6">
          {t("common:buttons.close")}
        </Button>
      </>
    );

  // Gets cents from the form and sends them unchanged. It catches its own failures, so the form's
  // submission ends normally and the user can try again.
  const declare = async (amount: number) => {
    try {
      const answer = await create({
        variables: { mangopayUserId: user.id, input: { amount, currency: "EUR" } },
      });
      const payIn = answer.data?.mangopayBankwireDirectPayInCreate?.mangopayBankwireDirectPayIn;
      // An answer without a transfer is made to fail, so it takes the same path as a failed
      // request instead of leaving the form without a word.
      if (!payIn) throw new Error("The answer holds no transfer");
      setDeclared(payIn);
    } catch (failure) {
      showApiError(failure);
      // An answer may have been lost: a transfer that was declared then shows among those pending.
      void refetch().catch(() => {});
    }
  };
  // A user may have no default wallet; the list is then undefined and the count 0, and the form
  // shows no pending line.
  const pending = user.defaultWallet?.mangopayBankwireDirectPayInPagination;
  return (
    <SubventionWalletCreditingForm
      pendingTransfers={pending?.nodes}
      pendingCount={pending?.totalCount ?? 0}
      recommendedFund={recommendedFund}
      totalSubventionBudget={totalSubventionBudget}
      onSubmit={declare}
    />
  );
};
