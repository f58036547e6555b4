import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import i18next from "i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import {
  refreshHighlights,
  rereadHighlights,
} from "../../communication/highlights/refreshHighlights";
import {
  useHighlightGatheringMutation,
  useUnHighlightGatheringMutation,
  type GatheringAdminSettingsButtonFragment,
} from "./EventSettingsMenu.generated";

/** Puts an event on the company's front page, or takes it off. */
export const useHighlightToggle = ({ id, isHighlighted }: GatheringAdminSettingsButtonFragment) => {
  const client = useApolloClient();
  const router = useRouter();
  const { id: companyId } = useSelectedCompany();
  const [add, adding] = useHighlightGatheringMutation();
  const [remove, removing] = useUnHighlightGatheringMutation();

  const attempt = useAttempt();
  const toggle = async () => {
    try {
      await (isHighlighted
        ? remove({ variables: { highlightableId: id } })
        : add({ variables: { companyId, input: { targetId: id, targetType: "GATHERING" } } }));
      // The front page isn't on screen, and would show what it has read before.
      void refreshHighlights(client);
      void router.invalidate();
    } catch (error) {
      matchApiError(error, { default: () => toast.error(i18next.t("errors:default")) });
      await rereadHighlights(client);
    }
  };
  return async () => {
    if (!adding.loading && !removing.loading) await attempt(toggle);
  };
};
