import { useTranslation } from "react-i18next";
import { HeaderIconLink } from "../header/HeaderIconLink";

interface MiniNotificationCenterButtonProps {
  viewer: { unreadNotificationsCount: number };
  isBackgroundDark?: boolean;
  variant?: "default" | "black";
}

/** The bell, which leads to the notifications. */
export const MiniNotificationCenterButton = ({
  viewer,
  ...look
}: MiniNotificationCenterButtonProps) => {
  const { t } = useTranslation();
  const count = viewer.unreadNotificationsCount;
  return (
    <HeaderIconLink
      to="/notifications"
      icon="NotificationOutline"
      label={t("navigation.header.notifications", { count })}
      count={count}
      color="danger"
      {...look}
    />
  );
};
