/*
 * Shows the viewer's unread count on a link to the notifications, from the cache first and then
 * from the network, and asks again through useOnReturn.
 */
import { useTranslation } from "react-i18next";
import { useOnReturn } from "../../core/timing/useOnReturn";
import { HeaderIconLink } from "./HeaderIconLink";
import { useMobileNotificationButtonQuery } from "./NotificationButton.generated";

/** The bell of the phone headers, which leads to the page. */
export const NotificationButton = ({ className = "" }: { className?: string }) => {
  const { t } = useTranslation();
  const { data, refetch } = useMobileNotificationButtonQuery({ fetchPolicy: "cache-and-network" });
  // Nobody awaits this refetch: without the catch a failure would become an unhandled rejection.
  useOnReturn(() => void refetch().catch(() => {}));
  // Counts as 0 until an answer with a viewer is there.
  const count = data?.viewer?.unreadNotificationsCount ?? 0;
  return (
    <HeaderIconLink
      to="/notifications"
      icon="NotificationOutline"
      label={t("navigation.header.notifications", { count })}
      count={count}
      color="danger"
      className={className}
    />
  );
};
