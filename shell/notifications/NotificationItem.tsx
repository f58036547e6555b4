/*
 * Draws one notification, small or full, with its picture, type, age, title and text inside a
 * single link. The separate fields are for display, while the whole notification goes to
 * NotificationLink together with the click callback. The standard texts for the type give its name
 * and step in when the notification has no content.
 */
import { useTranslation } from "react-i18next";
import { formatFromNow } from "../../core/dates/dates";
import type { NotificationType } from "../../core/graphql/types.generated";
import { cn } from "../../ui/cn";
import type { ProgressivePictureFragment } from "../../ui/pictures/ProgressivePicture.generated";
import { Text } from "../../ui/text/Text";
import { NotificationLink } from "./NotificationLink";
import { NotificationPicture } from "./NotificationPicture";
import { notificationTypeTexts } from "./notificationTypeTexts";
import type { NotificationDisplay } from "./toNotificationItem";

/** Small in the header's drop-down, full on the page. */
type NotificationSize = "small" | "full";

interface NotificationItemProps extends Pick<
  NotificationDisplay,
  "from" | "picture" | "title" | "content"
> {
  size?: NotificationSize;
  /** Stands in for a missing picture. */
  logo?: ProgressivePictureFragment | null | undefined;
  type: NotificationType;
  /**
   * Has to be a valid date, because toISOString throws on an invalid one.
   */
  createdAt: Date;
  /**
   * The same record that the other fields come from, handed on unchanged to the link.
   */
  notification: NotificationDisplay;
  onNotificationClick?: (notificationId: string) => void;
}

/**
 * The hover background is limited to the case where NotificationLink renders an anchor. The
 * "group" class on that wrapper is what lets the title be underlined when the pointer is anywhere
 * on the item.
 */
export const NotificationItem = ({
  size = "small",
  from,
  type,
  picture,
  logo,
  title,
  content,
  createdAt,
  notification,
  onNotificationClick,
}: NotificationItemProps) => {
  const { t } = useTranslation();
  // The content falls back with ||, so an empty string also gives way to the standard text. An
  // absent title has no such fallback and its line is left out.
  const texts = notificationTypeTexts(t, type);
  // The full size adds the sender's line and a larger picture. It also renders the age twice, and
  // the classes show one at a time: the first below the md width, the second from there on. The
  // small size has only the first, visible at any width.
  const isFull = size === "full";

  return (
    <NotificationLink
      notification={notification}
      onClick={onNotificationClick}
      className={cn(
        "group block border-b border-neutral-lighter text-left transition-colors [a&]:hover:bg-neutral-lightest",
        isFull ? "p-4" : "px-4 py-3",
      )}
    >
      {isFull && (
        <Text type="note" bold className="mb-2">
          {t("notifications.notificationCenter.from", { author: from || "Plenvo" })}
        </Text>
      )}
      <div className={cn("flex items-start", isFull ? "gap-4" : "gap-3")}>
        <NotificationPicture
          picture={picture}
          logo={logo}
          className={isFull ? "h-20 w-15.5" : "h-13 w-8"}
        />
        <div className="min-w-0 flex-1">
          <div className="flex items-baseline justify-between gap-3 text-note text-neutral-medium">
            <span className="min-w-0 font-semibold tracking-wider wrap-anywhere uppercase">
              {texts.name}
            </span>
            <time dateTime={createdAt.toISOString()} className="shrink-0">
              <span className={cn(isFull && "md:hidden")}>{formatFromNow(createdAt)}</span>
              {isFull && <span className="max-md:hidden">{formatFromNow(createdAt, true)}</span>}
            </time>
          </div>
          {title && (
            <Text
              type={isFull ? "heading-4" : "body"}
              as="p"
              bold
              className="line-clamp-2 text-pretty wrap-anywhere group-hover:underline"
            >
              {title}
            </Text>
          )}
          <Text type="caption" className="wrap-anywhere text-neutral-dark">
            {content || texts.content}
          </Text>
        </div>
      </div>
    </NotificationLink>
  );
};
