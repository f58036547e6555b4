import { useApolloClient } from "@apollo/client/react";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { useReadNewsletter } from "./useReadNewsletter";

/** Asks whether a newsletter was sent: when only the answer was lost, there is nothing to repeat. */
export const useIsNewsletterSent = () => {
  const client = useApolloClient();
  const read = useReadNewsletter();
  return async (newsletterId: string): Promise<boolean> => {
    try {
      const isSent = (await read(newsletterId))?.status === "SENT";
      if (isSent) await refetchedShown(client, ["AdminMailNewsletterIdRoute"]);
      return isSent;
    } catch {
      return false;
    }
  };
};
