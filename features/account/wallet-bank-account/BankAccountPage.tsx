/*
 * Loads the viewer and shows either the personal data that is still missing or the two parts of
 * the wallet, bank account and identity check. Each part fetches its own details, so the query
 * here serves only to make that choice.
 */
import { useTranslation } from "react-i18next";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { isBankDataComplete } from "../payment-provider-personal-data/isBankDataComplete";
import { UserBankData } from "../payment-provider-personal-data/UserBankData";
import { useDraftsOfThesePages } from "./drafts";
import { UserBankAccount } from "./UserBankAccount";
import { UserIdConfirmation } from "./UserIdConfirmation";
import { useBankAccountPageQuery, type UserBankDataFragment } from "./WalletBankAccount.generated";

const BankAccountPageContent = ({ viewer }: { viewer: UserBankDataFragment }) => {
  const { t } = useTranslation();
  // The personal data comes first: until it is complete, neither section is mounted and their
  // queries do not run.
  if (!isBankDataComplete(viewer)) return <UserBankData />;
  return (
    <div className="flex flex-col md:gap-8">
      <Text type="heading-2" className="mb-4 md:hidden">
        {t("account.template.tabsNavigator.entries.bankAccount")}
      </Text>
      <div className="flex flex-col max-md:divide-y max-md:divide-neutral-lighter max-md:border-y max-md:border-neutral-lighter md:gap-8">
        <UserBankAccount />
        <UserIdConfirmation />
      </div>
    </div>
  );
};

/** The wallet at the payment provider: where its money goes, and whose it is. */
export const BankAccountPage = () => {
  const { data, loading, refetch } = useBankAccountPageQuery();
  // Stands before the returns, as hooks must. BankAccountPhonePage calls it as well, so the wide
  // page and the phone pages share it.
  useDraftsOfThesePages();
  if (data?.viewer) return <BankAccountPageContent viewer={data.viewer} />;
  return loading ? <PageLoader /> : <QueryError onRetry={() => refetch()} />;
};
