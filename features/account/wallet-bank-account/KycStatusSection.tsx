/*
 * Brings together the state of the identity check, the reasons for a refusal and the form for
 * sending papers. The first query yields the status, and only INVALID starts the second one for
 * the reasons. UserIdConfirmForm writes a new status to the cache after an upload, which changes
 * the banner here without another request.
 */
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { KycStatusBanner } from "./KycStatusBanner";
import { kycStatusDisplay } from "./kycStatusDisplay";
import { useUserIdConfirmationQuery } from "./userIdConfirmation.generated";
import { UserIdConfirmationGuide } from "./UserIdConfirmationGuide";
import { UserIdConfirmForm } from "./UserIdConfirmForm";
import { useUserKycErrorsQuery } from "./WalletBankAccount.generated";

/** How the identity check stands, and the papers that it needs. */
export const KycStatusSection = () => {
  // The prefix applies to this t alone; the Translation element below needs the full key.
  const { t } = useTranslation("translation", { keyPrefix: "UserIdConfirmation" });
  const { data, loading, refetch } = useUserIdConfirmationQuery({
    // The provider decides while nobody looks: each visit asks how it stands.
    fetchPolicy: "cache-and-network",
  });
  const viewer = data?.viewer;
  const status = viewer?.kycStatus;
  const refusal = useUserKycErrorsQuery({
    skip: status !== "INVALID",
    // Papers sent again are refused for reasons of their own.
    fetchPolicy: "cache-and-network",
  });

  // An error replaces the section only when no viewer is known; with a cached one the section
  // stays.
  if (!viewer && !loading) return <QueryError size="small" onRetry={() => refetch()} />;
  // Waits for the reasons too, so that a refusal does not appear without them first. A skipped
  // query is not loading, so other states pass straight through. Should the reasons fail to load,
  // the rest is shown with a retry of its own.
  if (!viewer || (refusal.loading && !refusal.data))
    return (
      <div className="grid min-h-40 place-items-center">
        <Loader />
      </div>
    );
  return (
    <div className="flex flex-col gap-6">
      <KycStatusBanner
        banner={kycStatusDisplay(status, t).banner}
        kycStatus={status}
        kycErrors={refusal.data?.viewer?.mangopayUser?.mangopayKycDocumentPagination.nodes[0]}
      />
      {refusal.error && !refusal.data && (
        <QueryError size="small" onRetry={() => refusal.refetch()} />
      )}
      <Text as="div">
        <Translation i18nKey="UserIdConfirmation.info" components={{ 1: <strong /> }} />
      </Text>
      <UserIdConfirmationGuide />
      <UserIdConfirmForm viewer={viewer} />
    </div>
  );
};
