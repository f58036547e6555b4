import { useApolloClient } from "@apollo/client/react";
import { useTracking } from "../../core/analytics/useTracking";
import { showApiError } from "../../core/errors/showApiError";
import { leaveForGood } from "../../core/links/leaveForGood";
import { forgetPerson } from "../../core/session/forgetPerson";
import { tellOtherTabs } from "../../core/session/otherTabs";
import { LogoutDocument } from "./logout.generated";

/** The one way out: everything of the person goes, then the application starts anew. */
export const useLogout = () => {
  const client = useApolloClient();
  const { track } = useTracking();

  return async () => {
    try {
      await client.mutate({ mutation: LogoutDocument });
    } catch (error) {
      // Still signed in: the screens keep their data.
      showApiError(error);
      return;
    }
    tellOtherTabs();
    await client.clearStore();
    track("u_my-account_logout_successfull");
    void forgetPerson();
    leaveForGood("/");
  };
};
