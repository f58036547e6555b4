import type { ConsentingViewer } from "./needsConsents";
import {
  useShowstopperNewsletterMutationPreferencesMutation,
  useShowstopperNewsletterMutationTermsMutation,
} from "./useSaveConsents.generated";

interface Consents {
  terms?: boolean | undefined;
  globalNewsletter?: boolean | undefined;
  partnerNewsletter?: boolean | undefined;
}

/**
 * Stores the answers, the terms first. After half a success, a retry sends only what is left. What was
 * decided before isn't asked and isn't sent: it may have been withdrawn since.
 */
export const useSaveConsents = ({
  id: viewerId,
  termsAcceptedAt,
  preferences,
}: ConsentingViewer) => {
  const [acceptTerms] = useShowstopperNewsletterMutationTermsMutation();
  const [updatePreferences] = useShowstopperNewsletterMutationPreferencesMutation();
  const hasChosenCompany = typeof preferences?.properties?.newsletters?.company === "boolean";

  return async ({ terms, globalNewsletter: global, partnerNewsletter: partner }: Consents) => {
    if (terms && !termsAcceptedAt) await acceptTerms();
    const newsletters = { global, partner, ...(!hasChosenCompany && { company: true }) };
    await updatePreferences({ variables: { viewerId, input: { newsletters } } });
  };
};
