import { useAuthenticatedUser } from "../layout/AuthenticatedLayoutContext";
import { MiniNotificationCenterButton } from "./MiniNotificationCenterButton";

/** The bell of the phone headers. */
export const NotificationButton = () => (
  <MiniNotificationCenterButton viewer={useAuthenticatedUser()} />
);
