import type { TFunction } from "i18next";
import type { NotificationType } from "../../core/graphql/types.generated";

interface TypeTexts {
  /** The small label above the title. */
  name: string;
  /** Stands under the title when the notification has nothing of its own to say. */
  content: string;
}

const withoutContent: ReadonlySet<NotificationType> = new Set<NotificationType>([
  "COMPANY_USERS_IMPORT",
  "INVITATION_BULK",
  "REIMBURSEMENT_REQUEST_ACCEPTED",
  "REIMBURSEMENT_REQUEST_REJECTED",
  "SUBVENTION_INVOICE_CREATED",
  "USER_EMAIL_CHANGED",
]);

export const typeText = (t: TFunction, key: string, values?: Record<string, unknown>): string =>
  t(`translation:notifications.notificationCenter.type.${key}`, values ?? {});

/** The server may know newer types: those say their own name. */
export const notificationTypeTexts = (t: TFunction, type: NotificationType): TypeTexts => {
  const text = (part: string) => typeText(t, `${type}.${part}`, { defaultValue: type });
  return {
    name: text(type === "EXPORT_SUCCESS" ? "title" : "name"),
    content: withoutContent.has(type) ? "" : text("content"),
  };
};
