/*
 * Gives back a function that asks whether the page may be left, ends the session on the server,
 * then clears the data here and leaves. A refusal or a failed mutation stops it before anything is
 * cleared.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import { useTracking } from "../../core/analytics/useTracking";
import { showApiError } from "../../core/errors/showApiError";
import { leaveForGood } from "../../core/links/leaveForGood";
import { endPushNotifications } from "../../core/platform/pushNotifications";
import { forgetPerson } from "../../core/session/forgetPerson";
import { tellOtherTabs } from "../../core/session/otherTabs";
import { mayLeave } from "../navigation/mayLeave";
import { LogoutDocument } from "./logout.generated";

/** The one way out: everything of the person goes, then the application starts anew. */
export const useLogout = () => {
  const client = useApolloClient();
  const { history } = useRouter();
  const { track } = useTracking();

  return async () => {
    if (!(await mayLeave(history))) return;
    try {
      await client.mutate({ mutation: LogoutDocument });
    } catch (error) {
      // Still signed in: the screens keep their data.
      showApiError(error);
      return;
    }
    // From here on the server has confirmed the logout, so the other tabs can be told.
    tellOtherTabs();
    await client.clearStore();
    track("u_my-account_logout_successfull");
    // Not waited for, unlike the steps around it.
    void forgetPerson();
    await endPushNotifications();
    leaveForGood("/", { atOnce: true });
  };
};
