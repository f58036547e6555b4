import { useApolloClient } from "@apollo/client/react";
import { refetchShown } from "../../core/graphql/refetchShown";
import { useOnReturn } from "../../core/timing/useOnReturn";
import { MobileNotificationButtonDocument } from "../../frame/header/NotificationButton.generated";

/** What the header tells of changes in other tabs, and while nobody looks. */
export const useFreshHeader = () => {
  const client = useApolloClient();
  useOnReturn(() => {
    refetchShown(client, ["RemainingSubventionsButton", "ViewerCartButton"]);
    // The bell has no query of its own: it shows the viewer that all of them share.
    void client
      .query({ query: MobileNotificationButtonDocument, fetchPolicy: "network-only" })
      .catch(() => {});
  });
};
