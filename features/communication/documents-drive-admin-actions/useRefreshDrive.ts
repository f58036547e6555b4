import { useApolloClient } from "@apollo/client/react";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";

/** Shows the drive as it is now. The home page's newest documents are read anew when they are shown. */
export const useRefreshDrive = () => {
  const client = useApolloClient();
  const { id } = useSelectedCompany();
  return () => {
    client.cache.evict({
      id: client.cache.identify({ __typename: "Company", id }),
      fieldName: "companyDocumentsPagination",
    });
    refetchShown(client, ["FolderView", "FolderViewHighlights"]);
  };
};
