/*
 * Gives a function that toggles the archived state of an article on the server. It ignores a
 * second press on an article whose request still runs, while other articles can be toggled
 * meanwhile. The list of orders is refreshed when the menu closes, if anything was pressed.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { toggleFrom } from "../../../core/graphql/toggleFrom";
import { toast } from "../../../core/notices/toasts";
import {
  useOrderCartArchiveToggleArchiveMutation,
  type ArchivedProductArticleFragment,
} from "./OrderCartArchive.generated";

const failureToast = "order-archive";

/** Puts articles away or takes them out again, each press once. */
export const useArchiveToggle = (isMenuOpen: boolean) => {
  const { t } = useTranslation("orders-v2");
  const client = useApolloClient();
  const { track } = useTracking();
  const [toggle] = useOrderCartArchiveToggleArchiveMutation();
  const [pending, setPending] = useState<readonly string[]>([]);
  // A ref, so that the cleanup below reads the value of that moment and setting it causes no
  // render.
  const changed = useRef(false);

  // The search may lose this very card: only once the menu is done with.
  useEffect(() => {
    if (!isMenuOpen) return undefined;
    // Runs when the menu closes, and also when the card is removed with the menu open.
    return () => {
      if (changed.current) void refreshList(client, "orderItemPagination");
      changed.current = false;
    };
  }, [isMenuOpen, client]);

  return async ({ id: productArticleId, archivedAt }: ArchivedProductArticleFragment) => {
    if (pending.includes(productArticleId)) return;
    track("u_orders_orders-article_archived");
    setPending((ids) => [...ids, productArticleId]);
    toast.dismiss(failureToast);
    // Without an answer nobody knows, so the list is read after failures too.
    changed.current = true;
    try {
      // Gets the state as last read, the request and a way to read the new state from the answer.
      await toggleFrom(
        Boolean(archivedAt),
        () => toggle({ variables: { productArticleId } }),
        ({ data }) => Boolean(data?.productArticleToggleArchive?.productArticle.archivedAt),
      );
    } catch (error) {
      console.error(error);
      // One id for all failures: the next press dismisses the toast, and a new failure doesn't
      // pile up.
      toast.error(t("components.OrderCartArchive.errors.archiveFailed"), { id: failureToast });
    }
    // Filters the latest list, as other articles may have been added during the wait. A failed
    // article is freed too and can be pressed again.
    setPending((ids) => ids.filter((id) => id !== productArticleId));
  };
};
