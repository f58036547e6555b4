import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { rereadList } from "../../core/graphql/refreshList";
import {
  NotificationButtonFragmentDoc,
  type NotificationButtonFragment,
} from "../../core/graphql/RootIndex.generated";
import { useMarkNotificationsAsReadMutation } from "./useMarkNotificationsAsRead.generated";

type ReadingViewer = Pick<
  NotificationButtonFragment,
  "__typename" | "id" | "unreadNotificationsCount"
>;

/**
 * Marks everything as read, once, as soon as a list of notifications is in front of the viewer. One
 * that was shown before lacks what has come since, so it is read anew first. Gives whether it is
 * current: further pages wait for that, as a list takes nothing else in while it grows.
 */
export const useMarkNotificationsAsRead = (viewer: ReadingViewer | null | undefined) => {
  // A refusal gives the count back, so nothing more is to be said, and nothing sent again.
  const [markAsRead] = useMarkNotificationsAsReadMutation({ onError: () => {} });
  const isSent = useRef(false);
  const client = useApolloClient();
  const [isCurrent, setIsCurrent] = useState(!viewer);

  useEffect(() => {
    if (!isCurrent)
      void rereadList(client, "notificationsPagination").then(() => setIsCurrent(true));
  }, [client, isCurrent]);

  useEffect(() => {
    if (!isCurrent || !viewer?.unreadNotificationsCount || isSent.current) return;
    isSent.current = true;
    void markAsRead({
      optimisticResponse: { notificationsRead: 1 },
      update: (cache) =>
        cache.updateFragment(
          { id: cache.identify(viewer), fragment: NotificationButtonFragmentDoc },
          (counted) => counted && { ...counted, unreadNotificationsCount: 0 },
        ),
    });
  }, [isCurrent, viewer, markAsRead]);

  return isCurrent;
};
