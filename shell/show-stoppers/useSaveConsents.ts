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

/** Stores the answers, the terms first. After half a success, a retry sends only what is left. */
export const useSaveConsents = ({ id: viewerId, termsAcceptedAt }: ConsentingViewer) => {
  const [acceptTerms] = useShowstopperNewsletterMutationTermsMutation();
  const [updatePreferences] = useShowstopperNewsletterMutationPreferencesMutation();

  return async ({ terms, globalNewsletter, partnerNewsletter }: Consents) => {
    if (terms && !termsAcceptedAt) await acceptTerms();
    const newsletters = {
      company: true,
      global: globalNewsletter ?? false,
      partner: partnerNewsletter ?? false,
    };
    await updatePreferences({ variables: { viewerId, input: { newsletters } } });
  };
};
