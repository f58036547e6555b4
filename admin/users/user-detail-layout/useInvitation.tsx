/*
 * Invites a person in two requests: the first creates an invitation, the second sends it by the id
 * just received. Unsaved changes stop the run before anything is requested. After sending, the
 * stored user is dropped and the routes are reloaded, so that the page shows the new invitation.
 */
import { useRouter } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { tellFailure } from "../../../core/errors/tellFailure";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { hasUnsaved } from "../../../core/session/unsaved";
import { rested } from "../../../core/timing/rested";
import { Translation } from "../../../ui/text/Translation";
import {
  useCreateInvitationMutation,
  useSendInvitationMutation,
} from "./UserDetailLayout.generated";

interface Person {
  id: string;
  firstName: string;
  lastName: string;
}

/** Makes a new invitation, whatever became of earlier ones, and sends it. */
export const useInvitation = ({ id: userId, firstName, lastName }: Person) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.header.actions.sendInvitation",
  });
  const router = useRouter();
  const attempt = useAttempt();
  const [create] = useCreateInvitationMutation();
  const [send] = useSendInvitationMutation();
  const [isInviting, setIsInviting] = useState(false);

  const invite = async () => {
    // The mail would go to the address from before its correction.
    if (hasUnsaved()) {
      toast.error(t("saveFirst"));
      return;
    }
    // Raised only after the check for unsaved changes, whose early return lies outside the try and
    // so wouldn't pass the finally that lowers it.
    setIsInviting(true);
    try {
      const { data } = await create({ variables: { input: { userId } } });
      const invitationId = data?.invitationCreate?.invitation.id;
      // Without an id there is nothing to send. The return still passes through finally, which
      // frees the button.
      if (!invitationId) {
        toast.error(t("onError"));
        return;
      }
      await send({
        variables: { invitationId },
        // Removes the user's entry from Apollo's cache, then whatever could be reached only
        // through it. The routes reloaded below can't be answered from the old entry.
        update: (cache) => {
          cache.evict({ id: `User:${userId}` });
          cache.gc();
        },
      });
      toast.success(
        <Translation
          i18nKey="users:userProfile.header.actions.sendInvitation.onSuccess"
          values={{ firstName, lastName }}
        />,
      );
      // The flag stays up until the reload is over, so the button isn't offered again while it
      // still shows the earlier invitation.
      await router.invalidate();
      await rested();
    } catch (error) {
      tellFailure(t("onError"), error);
    } finally {
      setIsInviting(false);
    }
  };

  return { invite: () => attempt(invite), isInviting };
};
