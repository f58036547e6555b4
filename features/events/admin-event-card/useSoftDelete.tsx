import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Translation } from "../../../ui/text/Translation";
import {
  useGatheringAdminCardDeleteMutation,
  type GatheringAdminCardGatheringFragment,
} from "./AdminEventCard.generated";

/** Takes an event that is over out of the history. */
export const useSoftDelete = ({ id, name }: GatheringAdminCardGatheringFragment) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringAdminCard" });
  const client = useApolloClient();
  const attempt = useAttempt();
  const [remove, { loading }] = useGatheringAdminCardDeleteMutation();

  const softDelete = async () => {
    try {
      await remove({ variables: { gatheringId: id } });
    } catch {
      toast.error(t("error"));
      return;
    }
    void refreshList(client, "gatheringPagination");
    toast.success(
      <Translation
        i18nKey="gathering:components.gatheringAdminCard.success"
        values={{ name }}
        components={{ 1: <strong /> }}
      />,
    );
  };
  return { softDelete: () => attempt(softDelete), isDeleting: loading };
};
