/*
 * Gives back a function that deletes a session, tells how it went, refreshes the event's data and
 * moves to the event's page. Failures are caught and shown inside, so the caller needs no error
 * handling for the deletion itself.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import { useGatheringSessionDeleteMutation } from "./AdminSessionDetail.generated";
import { refreshEvent } from "./refreshEvent";

/** Takes a session that is over out of its event, whose page then shows another one. */
export const useSessionDeletion = (gatheringId: string) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSessionSettingsButton.messages",
  });
  const client = useApolloClient();
  const navigate = useNavigate();
  const [remove] = useGatheringSessionDeleteMutation();

  return async ({ id, name }: { id: string; name: string }) => {
    try {
      const { data } = await remove({ variables: { gatheringSessionId: id } });
      // An answer without a deletion result is treated like a failed request and ends in the error
      // message below.
      if (!data?.gatheringSessionDelete) throw new Error("The session was not deleted");
      toast.success(
        <Translation
          i18nKey="gathering:components.gatheringAdminSessionSettingsButton.messages.deleteSuccess"
          values={{ sessionName: name }}
        />,
      );
    } catch (error) {
      toast.error(t("deleteError"));
      console.error("Error deleting session:", error);
    }
    // Runs after a failure as well, since the session may have changed elsewhere. It isn't
    // awaited, so the navigation doesn't wait for the new data.
    refreshEvent(client);
    await navigate({ to: "/admin/gathering/$gatheringId", params: { gatheringId } });
  };
};
