/*
 * Switches a member's access through a single mutation that sends the opposite of the present
 * state. After a success it tells the user and reloads the routes; after a failure it tells the
 * error and refreshes the frame. The busy flag covers the whole run, reload included.
 */
import { useRouter } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { tellFailure } from "../../../core/errors/tellFailure";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { rested } from "../../../core/timing/rested";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { Translation } from "../../../ui/text/Translation";
import {
  useUpdateUserMutation,
  type CompanyMembershipUserInfosFragment,
} from "./UserDetailLayout.generated";
import { accessOptions } from "./userStanding";

/** Takes a member's access away, or gives it back. */
export const useAccessToggle = (membership: CompanyMembershipUserInfosFragment) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.header.actions" });
  const router = useRouter();
  const attempt = useAttempt();
  const refreshFrame = useRefreshFrame();
  const [update] = useUpdateUserMutation();
  const [isToggling, setIsToggling] = useState(false);
  // Read at render and kept by the function below, so the notice names the action that was pressed
  // even though the update has changed the state since.
  const { toggle, isDeactivated } = accessOptions(membership);
  const { firstName, lastName } = membership.user;

  const toggleAccess = async () => {
    setIsToggling(true);
    try {
      // For a member with access isDeactivated is false, so true is sent and the access is taken
      // away; for one without, it is the reverse.
      await update({
        variables: { companyMembershipId: membership.id, input: { deactivated: !isDeactivated } },
      });
      toast.success(
        <Translation
          i18nKey={`users:userProfile.header.actions.${toggle}.onSuccess`}
          values={{ firstName, lastName }}
        />,
      );
      // Awaited while the flag is still up. Otherwise the button could be pressed again with the
      // label and state from before the change.
      await router.invalidate();
      await rested();
    } catch (error) {
      const text = t(isDeactivated ? "giveAccess.onError" : "removeAccess.onError");
      tellFailure(text, error);
      // The answer alone may have been lost.
      refreshFrame();
      await rested();
    } finally {
      setIsToggling(false);
    }
  };

  return { toggleAccess: () => attempt(toggleAccess), isToggling };
};
