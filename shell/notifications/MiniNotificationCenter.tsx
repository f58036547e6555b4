/*
 * Loads the first few notifications when it is mounted and shows them in a panel, with a link to
 * the full list. The viewer from the query feeds both the list and the hook that marks
 * notifications as read. The parent decides when the panel is open; the panel reports presses
 * outside it, a chosen notification and the link to the full list through callbacks.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { QueryError } from "../../ui/feedback/QueryError";
import { useClickOutside } from "../../ui/lists/useClickOutside";
import { Text } from "../../ui/text/Text";
import { NotificationItem } from "./NotificationItem";
import { NotificationItemSmallSkeleton } from "./NotificationItemSkeleton";
import { toNotificationItem } from "./toNotificationItem";
import { useMarkNotificationsAsRead } from "./useMarkNotificationsAsRead";
import { useViewerNotificationsQuery } from "./ViewerNotifications.generated";

interface MiniNotificationCenterProps {
  /**
   * Set on the section, so that the bell's aria-controls can point to it.
   */
  id: string;
  onClickOutside: (event: Event) => void;
  onNotificationClick: (notificationId: string) => void;
  onSeeAllClick: () => void;
}

/**
 * Both the number asked for and the most that are shown. The list is cut again before rendering
 * because the full page uses the same query and may have left more in it: of 14 loaded
 * notifications, 4 appear here.
 */
const shownCount = 4;

const MiniNotificationCenter = ({
  id,
  onClickOutside,
  onNotificationClick,
  onSeeAllClick,
}: MiniNotificationCenterProps) => {
  const { t } = useTranslation();
  const panel = useClickOutside<HTMLElement>(onClickOutside);
  // With "all", data that did arrive is kept beside any errors, so the list can still be shown
  // when another part of the answer failed.
  const { data, loading, refetch } = useViewerNotificationsQuery({
    variables: { take: shownCount },
    errorPolicy: "all",
  });
  const viewer = data?.viewer;
  // The list is tested before loading, so one that is already there stays visible during a new
  // request. Skeletons appear only while there is none, and the error with its retry only once
  // loading has ended without one.
  const list = viewer?.notificationsPagination;
  useMarkNotificationsAsRead(viewer);

  return (
    <section
      ref={panel}
      id={id}
      aria-label={t("notifications.notificationCenter.page.title")}
      aria-busy={loading}
      // On a tablet it would begin under the side menu.
      className="absolute top-full right-0 max-lg:-right-24 z-10 mt-3.5 max-h-[calc(100dvh-5rem)] w-96 overflow-y-auto rounded-lg border border-neutral-lighter bg-white text-neutral-darkest shadow-lg transition duration-200 starting:-translate-y-2 starting:opacity-0"
    >
      {list ? (
        <>
          <ul>
            {list.nodes.slice(0, shownCount).map((notification) => {
              // The item is spread for display and also passed whole, because the link around it
              // needs the complete notification.
              const item = toNotificationItem(notification, t);
              return (
                <li key={item.id}>
                  <NotificationItem
                    {...item}
                    logo={viewer.company?.logo}
                    notification={item}
                    onNotificationClick={onNotificationClick}
                  />
                </li>
              );
            })}
          </ul>
          {list.totalCount > 0 ? (
            <div className="p-3">
              <ButtonLink
                to="/notifications"
                variant="ghost"
                size="small"
                fluid
                onClick={onSeeAllClick}
              >
                {t("notifications.notificationCenter.seeAll")}
              </ButtonLink>
            </div>
          ) : (
            <Text className="px-4 py-10 text-center text-neutral-medium">
              {t("notifications.notificationCenter.noNotification")}
            </Text>
          )}
        </>
      ) : loading ? (
        Array.from({ length: 3 }, (_, i) => <NotificationItemSmallSkeleton key={i} />)
      ) : (
        <QueryError size="small" onRetry={() => refetch()} />
      )}
    </section>
  );
};

export default MiniNotificationCenter;
