import { useApolloClient } from "@apollo/client/react";
import { AdminMailNewsletterIdRouteDocument } from "../newsletter-dashboard/NewsletterDashboard.generated";

/** Reads a newsletter as it is stored now. */
export const useReadNewsletter = () => {
  const client = useApolloClient();
  return async (newsletterId: string) => {
    const { data } = await client.query({
      query: AdminMailNewsletterIdRouteDocument,
      variables: { newsletterId },
      // One that is gone must not take the page with what is written there.
      fetchPolicy: "no-cache",
    });
    return data?.newsletter;
  };
};
