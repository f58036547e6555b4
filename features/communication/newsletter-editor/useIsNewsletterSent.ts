import { useApolloClient } from "@apollo/client/react";
import { AdminMailNewsletterIdRouteDocument } from "../newsletter-dashboard/NewsletterDashboard.generated";

/** Asks whether a newsletter was sent: when only the answer was lost, there is nothing to repeat. */
export const useIsNewsletterSent = () => {
  const client = useApolloClient();
  return async (newsletterId: string): Promise<boolean> => {
    try {
      const { data } = await client.query({
        query: AdminMailNewsletterIdRouteDocument,
        variables: { newsletterId },
        fetchPolicy: "network-only",
      });
      return data?.newsletter?.status === "SENT";
    } catch {
      return false;
    }
  };
};
