/*
 * Checks the texts of notifications against the real English translations, so a renamed key or
 * changed wording fails here too. The cases cover content that depends on more than the type: the
 * result of an import, the period of an invoice, and a type without translations.
 */
import i18next from "i18next";
import { beforeAll, expect, test } from "vitest";
import translation from "../../public/locales/en/translation.json";
import type { NotificationType } from "../../core/graphql/types.generated";
import { notificationTypeTexts } from "./notificationTypeTexts";
import { toNotificationItem } from "./toNotificationItem";
import type { ViewerNotificationFragment } from "./ViewerNotifications.generated";

// Has to finish before the tests, as they pass i18next.t straight to the code without a React
// provider.
beforeAll(() => i18next.init({ lng: "en", resources: { en: { translation } } }));

const base = {
  __typename: "InAppNotificationBase",
  id: "1",
  createdAt: new Date("2026-12-01T10:00:00Z"),
  author: null,
  target: null,
} as const;
const usersImport = { ...base, type: "COMPANY_USERS_IMPORT" } as const;
const data = { __typename: "InAppNotificationCompanyUsersImportData", success: true } as const;

// The invoice's period is in 2025 and its creation in 2026, so the expected March 2025 can only
// come from the period. Noon UTC on the first keeps the month the same in every time zone.
test.each<[string, ViewerNotificationFragment, string]>([
  [
    "an import without its result counts as failed",
    usersImport,
    "Your import request has failed. Please try again or contact support.",
  ],
  [
    "an import with its result",
    { ...usersImport, __typename: "InAppNotificationCompanyUsersImport", data },
    "Your import has been successfully completed.",
  ],
  [
    "an invoice names its own period",
    {
      ...base,
      type: "SUBVENTION_INVOICE_CREATED",
      target: { __typename: "SubventionInvoice", periodStart: new Date("2025-03-01T12:00:00Z") },
    },
    "Your invoice for March 2025 is now available.",
  ],
])("%s", (_what, notification, content) => {
  expect(toNotificationItem(notification, i18next.t).content).toBe(content);
});

test("a type that only the server knows says its own name", () => {
  // The cast lets in a type outside the generated union. It has no translations, so both texts
  // fall back to the type itself.
  const texts = notificationTypeTexts(i18next.t, "BADGE_WON" as NotificationType);
  expect(texts).toEqual({ name: "BADGE_WON", content: "BADGE_WON" });
});
