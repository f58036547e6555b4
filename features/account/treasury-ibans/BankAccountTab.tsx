import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { BankAccountPage } from "../wallet-bank-account/BankAccountPage";
import { TreasuryIbans } from "./TreasuryIbans";
import { useBankAccountRouteQuery } from "./TreasuryIBANs.generated";

/** Where a person is paid: accounts of the company's treasury, or a wallet at the payment provider. */
export const BankAccountTab = () => {
  const { data, loading, refetch } = useBankAccountRouteQuery();
  const viewer = data?.viewer;
  if (!viewer) return loading ? <PageLoader /> : <QueryError onRetry={() => refetch()} />;
  if (viewer.company?.featureConfig?.treasury?.isEnabled)
    return <TreasuryIbans ibans={viewer.ibans} />;
  return viewer.company?.features?.subventions ? <BankAccountPage /> : null;
};
