import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { rereadList } from "./refreshList";
import type { ListName } from "./schemaNames.generated";

/** A list that an earlier visit left shows at once, and is read anew: others change it too. */
export const useRefreshStoredList = (hasData: boolean, fieldName: ListName) => {
  const client = useApolloClient();
  const [isStored] = useState(hasData);
  useEffect(() => {
    if (isStored) void rereadList(client, fieldName);
  }, [client, isStored, fieldName]);
};
