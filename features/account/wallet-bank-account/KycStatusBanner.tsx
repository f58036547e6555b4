/*
 * Shows the state of the identity check as an alert, with the reasons for a refusal below it. The
 * caller supplies both the banner and the errors; without a banner nothing appears.
 */
import type { UserKycStatus } from "../../../core/graphql/types.generated";
import { Alert } from "../../../ui/feedback/Alert";
import type { KycBanner } from "./kycStatusDisplay";
import type { KycErrorsFragment } from "./WalletBankAccount.generated";

interface KycStatusBannerProps {
  banner: KycBanner | undefined;
  kycStatus: UserKycStatus | null | undefined;
  kycErrors: KycErrorsFragment | undefined;
}

export const KycStatusBanner = ({ banner, kycStatus, kycErrors }: KycStatusBannerProps) => {
  if (!banner) return null;
  // Reasons count only while the status is INVALID, so those of an earlier refusal vanish once new
  // papers are pending. Any missing value ends as an empty list.
  const errors = (kycStatus === "INVALID" && kycErrors?.errors) || [];
  return (
    <Alert role="status" color={banner.type} icon={banner.icon}>
      <strong>{banner.title}</strong>
      {banner.label && <p>{banner.label}</p>}
      {errors.length > 0 && (
        <ul className="mt-1 list-disc pl-5">
          {errors.map(({ message }) => (
            <li key={message}>{message}</li>
          ))}
        </ul>
      )}
    </Alert>
  );
};
