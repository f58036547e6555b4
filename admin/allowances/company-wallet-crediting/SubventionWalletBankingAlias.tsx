/*
 * Loads the banking alias of the selected company's default wallet and shows its IBAN and BIC as
 * rows to copy. Until there is data, a loader or an error with a retry takes the place of the
 * content. Nothing is declared here: the details are only read, and the button closes the dialog.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useSubventionWalletBankingAliasQuery } from "./CompanyWalletCrediting.generated";
import { CopyRows } from "./CopyRows";
import { SubventionWalletCreditingInfos } from "./SubventionWalletCreditingInfos";

/** The wallet's own account: any transfer to it arrives. */
export const SubventionWalletBankingAlias = ({ onCloseModal }: { onCloseModal: () => void }) => {
  const { t } = useTranslation("translation");
  const { id: companyId } = useSelectedCompany();
  const { data, loading, error, refetch } = useSubventionWalletBankingAliasQuery({
    variables: { companyId },
  });
  // Checking for data as well keeps rows that are already there on screen during a later load or
  // after a failed one.
  if (loading && !data) return <Loader className="mx-auto my-12" />;
  if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;

  // Each link of this chain may be missing, in which case alias is undefined.
  const alias = data?.company?.mangopayUser?.defaultWallet?.bankingAlias;
  // The default turns an undefined IBAN or BIC into an empty string, so the row stays with its
  // label and no value.
  const row = (label: string, value = "") => ({ label, value, copied: value });
  return (
    <div className="flex flex-col gap-4">
      <SubventionWalletCreditingInfos />
      <CopyRows
        rows={[
          row(t("subventionWalletBankingAlias.iban"), alias?.IBAN),
          row(t("subventionWalletBankingAlias.bic"), alias?.BIC),
        ]}
      />
      <Button fluid variant="stroke" color="neutral" onClick={onCloseModal}>
        {t("common:buttons.close")}
      </Button>
    </div>
  );
};
