import { useApolloClient } from "@apollo/client/react";
import type { ConsentingViewer } from "./needsConsents";
import { ShowStopperNewsletterViewerDocument } from "./ShowStopperOverlay.generated";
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
 * decided before isn't asked, and goes along as it is now: it may have been withdrawn since.
 */
export const useSaveConsents = ({ id: viewerId, termsAcceptedAt }: ConsentingViewer) => {
  const client = useApolloClient();
  const [acceptTerms] = useShowstopperNewsletterMutationTermsMutation();
  const [updatePreferences] = useShowstopperNewsletterMutationPreferencesMutation();

  return async ({ terms, globalNewsletter, partnerNewsletter }: Consents) => {
    if (terms && !termsAcceptedAt) await acceptTerms();
    const { data } = await client.query({
      query: ShowStopperNewsletterViewerDocument,
      fetchPolicy: "no-cache",
    });
    const now = data?.viewer?.preferences?.properties?.newsletters;
    const newsletters = {
      company: now?.company ?? true,
      global: globalNewsletter ?? now?.global ?? false,
      partner: partnerNewsletter ?? now?.partner ?? false,
    };
    await updatePreferences({ variables: { viewerId, input: { newsletters } } });
  };
};
