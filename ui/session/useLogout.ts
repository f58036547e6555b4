import { useApolloClient } from "@apollo/client/react";
import { useTracking } from "../../core/analytics/useTracking";
import { showApiError } from "../../core/errors/showApiError";
import { leaveForGood } from "../../core/links/leaveForGood";
import { forgetPosition } from "../../core/position/storedPosition";
import { customerMessaging } from "../../core/services/customerMessaging";
import { supportChat } from "../../core/services/supportChat";
import { LogoutDocument } from "./logout.generated";

/** The one way out: everything of the person goes, then the application starts anew. */
export const useLogout = () => {
  const client = useApolloClient();
  const { track, reset } = useTracking();

  return async () => {
    try {
      await client.mutate({ mutation: LogoutDocument });
    } catch (error) {
      // Still signed in: the screens keep their data.
      showApiError(error);
      return;
    }
    await client.clearStore();
    track("u_my-account_logout_successfull");
    supportChat.shutdown();
    customerMessaging()?.reset?.();
    reset();
    forgetPosition();
    leaveForGood("/");
  };
};
