/*
 * Wraps a notification's content in a link to the screen it is about, or in a plain block when
 * notificationDestination finds none.
 */
import { Link } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { notificationDestination } from "./notificationDestination";
import type { ViewerNotificationFragment } from "./ViewerNotifications.generated";

interface NotificationLinkProps {
  notification: ViewerNotificationFragment;
  onClick?: ((notificationId: string) => void) | undefined;
  title?: string;
  className?: string;
  children: ReactNode;
}

export const NotificationLink = ({
  notification,
  onClick,
  children,
  ...props
}: NotificationLinkProps) => {
  const destination = notificationDestination(notification);
  // The click handler goes only on the link, so a notification that leads nowhere never reports
  // its id. Title and class name reach both forms.
  return destination ? (
    <Link {...destination} onClick={() => onClick?.(notification.id)} {...props}>
      {children}
    </Link>
  ) : (
    <div {...props}>{children}</div>
  );
};
