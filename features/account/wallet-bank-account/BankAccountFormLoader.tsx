/*
 * Loads the bank account and chooses between the form, an error with a retry, and a loader. Data
 * is checked first, so a form on screen is not replaced while the query runs again.
 */
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { UserBankAccountForm } from "./UserBankAccountForm";
import { useUserBankAccountQuery } from "./WalletBankAccount.generated";

/** The form on the account in use, once it is known. */
export const BankAccountFormLoader = ({ onRefetch }: { onRefetch?: () => void }) => {
  const { data, loading, refetch } = useUserBankAccountQuery();
  // Without an account the form gets undefined and starts without stored values.
  if (data?.viewer)
    return (
      <UserBankAccountForm
        bankAccount={data.viewer.mangopayUser?.bankAccountsPagination.nodes[0]}
        {...(onRefetch && { onRefetch })}
      />
    );
  if (!loading) return <QueryError size="small" onRetry={() => refetch()} />;
  return (
    <div className="grid min-h-40 place-items-center">
      <Loader />
    </div>
  );
};
