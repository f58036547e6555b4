import * as z from "zod/mini";
import { checkPublished } from "./published.ts";
import { baseAddress, webAddress } from "./webAddress.ts";

// The strict content policy refuses the generated code that the schema library would try first.
z.config({ jitless: true });

const address = z.optional(webAddress);
const base = z.optional(baseAddress);
const email = z.optional(z.string().check(z.refine((text) => /^[^\s@]+@[^\s@]+$/.test(text))));
const text = z.optional(z.string());
/** Texts with commas between them. */
const list = z.pipe(
  text,
  z.transform((value: string | undefined) => value?.split(/\s*,\s*/).filter(Boolean) ?? []),
);

export const linksSchema = z.object({
  // The search index, when it isn't the hosted service that the application id leads to.
  APP_SEARCH_URL: base,
  // Up to the path of the tiles themselves.
  APP_MAP_TILES_URL: base,
  // Whose map it is: the tile service, and the makers of its schema and data.
  APP_MAP_SERVICE_URL: address,
  APP_MAP_SCHEMA_URL: address,
  APP_MAP_DATA_URL: address,
  // Of the region that the account belongs to: support chat, product analytics, browser monitoring.
  APP_CHAT_API_URL: address,
  APP_ANALYTICS_API_URL: base,
  APP_MONITORING_API_URL: address,
  // The page that the assistant's screen frames.
  APP_ASSISTANT_URL: address,

  // The product's public website: legal pages have fixed paths on it.
  APP_WEBSITE_URL: base,
  APP_HELP_URL: address,
  APP_HELP_EMPLOYEES_URL: address,
  APP_HELP_ADMINS_URL: address,
  APP_HELP_IDENTITY_DOCUMENTS_URL: address,
  APP_HELP_DOCUMENT_PHOTO_URL: address,
  APP_HELP_CARD_TERMS_URL: address,
  APP_HELP_MANDATORY_COMMUNICATION_URL: address,
  APP_HELP_REFUND_URL: address,
  // The HR software's own article on its API keys.
  APP_HELP_HR_API_KEY_FR_URL: address,
  APP_HELP_HR_API_KEY_EN_URL: address,
  APP_ADMIN_KIT_URL: address,
  APP_ADMIN_SERVICES_URL: address,
  APP_PAYMENT_DASHBOARD_URL: address,

  // Outside forms: ideas of employees and of administrators, perks, surveys.
  APP_IDEA_FORM_FR_URL: address,
  APP_IDEA_FORM_EN_URL: address,
  APP_ADMIN_IDEA_FORM_FR_URL: address,
  APP_ADMIN_IDEA_FORM_EN_URL: address,
  APP_PERK_FORM_URL: address,
  APP_SURVEY_FORM_URL: address,

  // Where the services of companies' surveys show a form, and where they present themselves. The last
  // part of an address is the form's id, which the application adds.
  APP_GOOGLE_FORMS_URL: base,
  APP_GOOGLE_FORMS_ABOUT_URL: address,
  APP_MICROSOFT_FORMS_URL: base,
  APP_MICROSOFT_FORMS_ABOUT_URL: address,
  APP_TALLY_URL: base,
  APP_TALLY_ABOUT_URL: address,
  APP_TALLY_SCRIPT_URL: address,
  APP_TYPEFORM_URL: base,
  APP_TYPEFORM_ABOUT_URL: address,
  APP_TYPEFORM_ADMIN_URL: base,

  APP_SUPPORT_EMAIL: email,
  APP_ADMIN_SUPPORT_EMAIL: email,
  APP_NEWSLETTER_SENDER_EMAIL: email,

  // The campaign that presents the payment card.
  APP_CARD_CAMPAIGN_ID: text,
  // Offers that these companies' employees only see with an allowance for them.
  APP_HIDDEN_OFFERS_COMPANY_IDS: list,
  APP_HIDDEN_OFFER_IDS: list,

  // The phone app's own, without "://".
  APP_URL_SCHEME: text,
  // Where a link through the application may leave it to, and where single sign-on may.
  APP_REDIRECT_ORIGINS: list,
  APP_IDENTITY_PROVIDER_ORIGINS: list,
});

export type Links = Readonly<z.infer<typeof linksSchema>>;

export const parseLinks = (record: Record<string, unknown>): Links =>
  checkPublished(record, (present) => linksSchema.safeParse(present));
