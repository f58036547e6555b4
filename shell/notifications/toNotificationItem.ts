/*
 * Turns a notification from the server into what the lists show: a title, a picture, a content
 * text and the sender's name. The type chooses the texts and the picture, while the target
 * supplies names, titles and covers when it is there and of the expected kind. The notification's
 * own fields are spread last, so they stay available and would win over a display field of the
 * same name. The default texts come from notificationTypeTexts; types whose text needs values or a
 * choice look it up themselves.
 */
import type { TFunction } from "i18next";
import { formatDate } from "../../core/dates/dates";
import {
  ButtonImage,
  DocumentsImage,
  Drum2Image,
  FeedImage,
  FileReadyImage,
  MailingImage,
  SettingsImage,
  TwistedStar,
} from "../../ui/pictures/pictures";
import type { ProgressivePictureFragment } from "../../ui/pictures/ProgressivePicture.generated";
import { notificationTypeTexts, typeText } from "./notificationTypeTexts";
import type { ViewerNotificationFragment } from "./ViewerNotifications.generated";

/**
 * The title is an empty string where the type has nothing to name. A missing picture or content
 * ends up undefined in the item.
 */
interface Display {
  title: string;
  /** A stored picture, or the address of a drawn one. */
  picture?: ProgressivePictureFragment | string | null;
  content?: string;
}

const describe = (notification: ViewerNotificationFragment, t: TFunction): Display => {
  const { type, target } = notification;
  // Empty for the types listed in withoutContent, such as INVITATION_BULK, so their cases below
  // must build their own content or leave it out.
  const { content } = notificationTypeTexts(t, type);
  switch (type) {
    case "ARTICLE_PUBLISHED":
      return target?.__typename === "Article"
        ? { title: target.title, picture: target.cover, content }
        : { title: "", content };
    case "BENEFICIARY_ACCEPTED":
    case "BENEFICIARY_DELETED":
    case "BENEFICIARY_REJECTED":
    case "BENEFICIARY_REJECTED_FOLLOW_UP":
      // The name needs the record; without it the title is empty, there is no picture, and only
      // the type's general content remains.
      return target?.__typename === "Beneficiary"
        ? {
            title: `${target.firstName} ${target.lastName}`,
            picture: type === "BENEFICIARY_DELETED" ? Drum2Image : ButtonImage,
            content,
          }
        : { title: "", content };
    case "COMPANY_USERS_IMPORT": {
      // Only some notifications carry data, hence the check for the field before reading it. An
      // import without data takes the error text, just like one whose success is false.
      const isSuccess = "data" in notification && notification.data.success;
      return {
        title: "",
        picture: FileReadyImage,
        content: typeText(t, `${type}.${isSuccess ? "success" : "error"}`),
      };
    }
    case "DOCUMENT_PUBLISHED":
      return {
        title: target?.__typename === "CompanyDocument" ? target.documentName : "",
        picture: DocumentsImage,
        content,
      };
    case "EXPORT_SUCCESS":
      return { title: typeText(t, `${type}.name`), picture: FileReadyImage, content };
    case "INVITATION_BULK":
      return {
        title: typeText(t, `${type}.name`),
        picture: MailingImage,
        content: typeText(t, `${type}.content`),
      };
    case "OFFER_PUBLISHED":
      // The filter drops a missing brand or name before joining: Orbis and Cinema give "Orbis -
      // Cinema", and without a brand just "Cinema", with no stray dash.
      return target && "campaign" in target
        ? {
            title: [target.brand?.name, target.name].filter(Boolean).join(" - "),
            picture: target.campaign?.cover,
            content,
          }
        : { title: "", content };
    case "PUBLICATION_PUBLISHED":
      return {
        title: target?.__typename === "Publication" ? target.title : "",
        picture: FeedImage,
        content,
      };
    case "REIMBURSEMENT_REQUEST_ACCEPTED":
    case "REIMBURSEMENT_REQUEST_REJECTED":
      // The sentence itself serves as the title. No content is given, which keeps the same words
      // from standing twice.
      return { title: typeText(t, `${type}.content`) };
    case "SUBVENTION_INVOICE_CREATED": {
      // Without its invoice the text names the current month and year, as the sentence needs a
      // period to fill in.
      const period = target?.__typename === "SubventionInvoice" ? target.periodStart : new Date();
      return {
        title: typeText(t, `${type}.title`),
        picture: FileReadyImage,
        content: typeText(t, `${type}.content`, {
          month: formatDate(period, "MMMM"),
          year: formatDate(period, "YYYY"),
        }),
      };
    }
    case "SUBVENTION_PUBLISHED":
      // The fallbacks use || rather than ??, so an empty address or description also gives way to
      // the star or the general text.
      return target && "subventionSchema" in target
        ? {
            title: target.name,
            picture: target.subventionSchema?.icon?.file.url || TwistedStar,
            content: target.subventionSchema?.description || content,
          }
        : { title: "", picture: TwistedStar, content };
    case "USER_EMAIL_CHANGED":
      // The new address is woven into the sentence; without the user's record that place in it
      // stays empty.
      return {
        title: "",
        picture: SettingsImage,
        content: typeText(t, `${type}.content`, {
          email: target?.__typename === "User" ? target.email : "",
        }),
      };
    case "MANGOPAY_BANKWIRE_DIRECT_PAY_IN_UPDATED":
    case "MANGOPAY_TRANSFER_FAILED":
      return { title: "", content };
    // Keeps the item valid with an empty title, so that an unknown type still has its sender and
    // its own fields.
    default:
      // The server may know newer types.
      return { title: "" };
  }
};

/**
 * An author is either the company itself or someone who belongs to one, and both give the
 * company's display name. Without an author or a company the result is undefined.
 */
const senderOf = ({ author }: ViewerNotificationFragment) =>
  author?.__typename === "Company" ? author.displayName : author?.company?.displayName;

/** All that the lists show of a notification, in the language of `t`. */
export const toNotificationItem = (notification: ViewerNotificationFragment, t: TFunction) => ({
  picture: undefined,
  content: undefined,
  ...describe(notification, t),
  from: senderOf(notification),
  ...notification,
});

/**
 * Derived from the function, so a field added to the item appears here by itself.
 */
export type NotificationDisplay = ReturnType<typeof toNotificationItem>;
