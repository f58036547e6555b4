/*
 * Shows the viewer's notifications as a page that grows as its end is reached. NotificationList
 * loads the first page, has the notifications marked as read, and links useGrowingList, which
 * fetches more, to InfiniteList, which asks for it. The page component adds the titles and the
 * phone header around it.
 */
import { useTranslation } from "react-i18next";
import { EmptyState } from "../../ui/feedback/EmptyState";
import { QueryError } from "../../ui/feedback/QueryError";
import { InfiniteList } from "../../ui/lists/InfiniteList";
import { useGrowingList } from "../../ui/lists/useGrowingList";
import { Text } from "../../ui/text/Text";
import { PageColumn } from "../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../frame/phone/MobileAppHeader";
import { NotificationItem } from "./NotificationItem";
import { NotificationItemSkeleton } from "./NotificationItemSkeleton";
import { toNotificationItem, type NotificationDisplay } from "./toNotificationItem";
import { useMarkNotificationsAsRead } from "./useMarkNotificationsAsRead";
import { useViewerNotificationsQuery } from "./ViewerNotifications.generated";

const pageSize = 10;

const NotificationList = () => {
  const { t } = useTranslation();
  const { data, loading, refetch, fetchMore } = useViewerNotificationsQuery({
    variables: { take: pageSize },
    errorPolicy: "all",
  });
  const viewer = data?.viewer;
  const list = viewer?.notificationsPagination;
  // Until this is true no further page is loaded, and the list is shown as still loading.
  const isCurrent = useMarkNotificationsAsRead(viewer);
  const notifications = list?.nodes ?? [];
  // With 23 in total and 20 loaded, 3 are left, so 3 skeletons are shown instead of 10. Before the
  // first answer a full page is assumed.
  const left = list ? list.totalCount - notifications.length : pageSize;
  const more = useGrowingList({
    canLoad: isCurrent && left > 0,
    // Skips what is loaded, not a multiple of the page size: after 4 from the drop-down it asks
    // for 10 from the fifth on, and none is missed or repeated.
    loadMore: async () => {
      // The header's drop-down may have left fewer than a page here.
      const answer = await fetchMore({
        variables: { skip: notifications.length, take: pageSize },
        errorPolicy: "all",
      });
      // With errorPolicy "all" a failed request can return without throwing. The error raised here
      // lets useGrowingList notice the failure, so that the footer can offer a retry.
      if (!answer.data?.viewer) throw new Error("No further notifications");
    },
  });

  // The error takes the whole page only when there is no list at all; a failure further down
  // leaves the loaded notifications in place.
  if (!loading && !list) return <QueryError onRetry={() => refetch()} />;
  // While loading, the total is undefined, not 0, so the empty state doesn't flash up before the
  // answer.
  if (list?.totalCount === 0)
    return (
      <EmptyState
        title={t("notifications.notificationCenter.noResult.title")}
        message={t("notifications.notificationCenter.noResult.description")}
        className="py-16"
      />
    );

  return (
    <InfiniteList
      aria-label={t("notifications.notificationCenter.page.title")}
      items={notifications.map((notification) => toNotificationItem(notification, t))}
      renderItem={(item: NotificationDisplay) => (
        <NotificationItem {...item} size="full" logo={viewer?.company?.logo} notification={item} />
      )}
      wrapperClassName="gap-0"
      loading={loading || !isCurrent}
      loadingCount={Math.min(left, pageSize)}
      renderItemSkeleton={() => <NotificationItemSkeleton />}
      onEndReached={more.onEndReached}
      footer={more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
    />
  );
};

export const NotificationCenterPage = () => {
  // The first namespace is the default, so only keys from the second need the "core:" prefix.
  const { t } = useTranslation(["translation", "core"]);
  // Used for the browser tab and the heading, which is hidden on phones, where the header has a
  // title of its own.
  const title = t("notifications.notificationCenter.page.title");
  return (
    <>
      <title>{`${title} · Plenvo`}</title>
      <MobileAppHeader
        title={t("core:components.mobileAppHeader.titles.notifications")}
        backTo="/hub"
      />
      <PageColumn width="text" className="max-md:-mx-4 max-md:-my-5 max-md:w-auto">
        <Text type="heading-1" className="max-md:hidden">
          {title}
        </Text>
        <NotificationList />
      </PageColumn>
    </>
  );
};
