/*
 * Builds the flat table of settings, text to text, with which the application runs against a local
 * backend. Pages and endpoints are derived from the one origin passed in, so another host or port
 * moves them together, and the version comes from package.json. The switches are read from the
 * environment at each call of localSettings and are empty when unset. The groups are spread into
 * one object in order, so a key named in two of them would take the later value. The scheme given
 * out as a setting is the same constant that isAppAddress compares with, which keeps the two in
 * step.
 */
import about from "../package.json" with { type: "json" };

/** The campaign that presents the payment card. */
export const cardCampaignId = "5b0c7e52-93d4-4f1a-a6c8-2e7d90b4c1f3";

/** Of the phone app's own addresses. */
const appScheme = "plenvo";
/**
 * The protocol of a parsed URL includes its colon and is in lower case, so the colon is added here
 * and the scheme must itself be written in lower case. An address that begins with plenvo: passes,
 * one that begins with https: does not.
 */
export const isAppAddress = ({ protocol }: URL) => protocol === `${appScheme}:`;

/** Required settings of outside services, which a local run does without. */
const outsideServices = [
  "APP_ALGOLIA_APP_ID",
  "APP_LINK_APP_IOS",
  "APP_LINK_APP_ANDROID",
  "APP_CUSTOMERIO_ORGANIZATION_ID",
  "APP_CUSTOMERIO_SITE_ID",
  "APP_MIXPANEL_KEY",
  "APP_HOTJAR_SITE_ID",
  "APP_STRIPE_PUBLISHABLE_KEY",
  "APP_INTERCOM_ID",
  "APP_NEWRELIC_LICENSE_KEY",
  "APP_NEWRELIC_APPLICATION_ID",
  "APP_NEWRELIC_MOBILE_APP_TOKEN_IOS",
  "APP_NEWRELIC_MOBILE_APP_TOKEN_ANDROID",
];

/** Optional settings that a local run leaves off; an empty text counts as absent. */
const switchedOff = [
  "APP_STORYLY_TOKEN",
  "APP_SATISMETER_USER_KEY",
  "APP_SATISMETER_ADMIN_KEY",
  "APP_CLOUDFLARE_TURNSTILE_SITE_KEY",
  "APP_GATHERING_COMMUNICATION_PREFERENCES_ENABLED",
];

/** Switches that a local run takes from its environment. */
const switches = ["APP_AUTHENTICATION_CAPTCHA_ENABLED", "APP_ORDERS_V2_PLAYGROUND_ENABLED"];

/**
 * Gives each key the same value: two keys with "none" become an object of two entries that both
 * hold "none". The keys are written out even for an empty value, so a reader finds an empty text
 * and not an absent key. An empty list gives an empty object, which adds nothing when spread.
 */
const all = (keys: string[], value: string) => Object.fromEntries(keys.map((key) => [key, value]));

/** Pages of outside sites: the backend has one that says what would be there. */
const outsidePages = {
  APP_WEBSITE_URL: "website",
  APP_HELP_URL: "help",
  APP_HELP_EMPLOYEES_URL: "help/employees",
  APP_HELP_ADMINS_URL: "help/administrators",
  APP_HELP_IDENTITY_DOCUMENTS_URL: "help/identity-documents",
  APP_HELP_DOCUMENT_PHOTO_URL: "help/photo-of-a-document",
  APP_HELP_CARD_TERMS_URL: "help/card-terms",
  APP_HELP_MANDATORY_COMMUNICATION_URL: "help/mandatory-communication",
  APP_HELP_REFUND_URL: "help/refunds",
  APP_HELP_HR_API_KEY_FR_URL: "help/hr-api-key-fr",
  APP_HELP_HR_API_KEY_EN_URL: "help/hr-api-key-en",
  APP_ADMIN_KIT_URL: "administrator-kit",
  APP_ADMIN_SERVICES_URL: "administrator-services",
  APP_PAYMENT_DASHBOARD_URL: "payment-dashboard",
  APP_ASSISTANT_URL: "assistant",
  APP_MAP_SERVICE_URL: "map/service",
  APP_MAP_SCHEMA_URL: "map/schema",
  APP_MAP_DATA_URL: "map/data",
  APP_IDEA_FORM_FR_URL: "forms/idea-fr",
  APP_IDEA_FORM_EN_URL: "forms/idea-en",
  APP_ADMIN_IDEA_FORM_FR_URL: "forms/administrator-idea-fr",
  APP_ADMIN_IDEA_FORM_EN_URL: "forms/administrator-idea-en",
  APP_PERK_FORM_URL: "forms/perk",
  APP_SURVEY_FORM_URL: "forms/survey",
  APP_GOOGLE_FORMS_URL: "forms/google",
  APP_GOOGLE_FORMS_ABOUT_URL: "google-forms",
  APP_MICROSOFT_FORMS_URL: "forms/microsoft",
  APP_MICROSOFT_FORMS_ABOUT_URL: "microsoft-forms",
  APP_TALLY_URL: "forms/tally",
  APP_TALLY_ABOUT_URL: "tally",
  APP_TALLY_SCRIPT_URL: "tally-embed.js",
  APP_TYPEFORM_URL: "forms/typeform",
  APP_TYPEFORM_ABOUT_URL: "typeform",
  APP_TYPEFORM_ADMIN_URL: "typeform-admin",
};

/** The outside places of core/settings/links.ts. */
const localLinks = (origin: string): Record<string, string> => ({
  APP_SEARCH_URL: `${origin}/api/search`,
  APP_MAP_TILES_URL: `${origin}/api`,
  APP_SUPPORT_EMAIL: "support@plenvo.example",
  APP_ADMIN_SUPPORT_EMAIL: "admins@plenvo.example",
  APP_NEWSLETTER_SENDER_EMAIL: "newsletter@plenvo.example",
  APP_URL_SCHEME: appScheme,
  APP_CARD_CAMPAIGN_ID: cardCampaignId,
  ...Object.fromEntries(
    Object.entries(outsidePages).map(([key, page]) => [key, `${origin}/dev/outside/${page}`]),
  ),
});

/** The settings with which the application runs against the local backend at `origin`. */
export const localSettings = (origin: string): Record<string, string> => ({
  APP_ENV: "development",
  APP_VERSION: about.version,
  APP_APP_URL: origin,
  APP_WEBHOOK_URL_WEB: origin,
  APP_WEBHOOK_URL_MOBILE: origin,
  APP_SSO_WEBHOOK_URL_WEB: `${origin}/auth/sso/callback`,
  APP_SSO_WEBHOOK_URL_MOBILE: `${origin}/auth/sso/callback`,
  APP_API_URL: `${origin}/api`,
  APP_API_URL_GQL: `${origin}/api/graphql`,
  APP_BO_URL: origin,
  APP_WAITING_ROOM_URL: `${origin}/api/waiting-room`,
  APP_MOBILE_APP_UNIVERSAL_LINK: origin,
  APP_GRAPHQL_CLIENT_NAME: "local_webapp_plenvo",
  APP_GRAPHQL_CLIENT_VERSION: about.version,
  APP_DISCOUNT_PERCENTAGE_ENABLED: "true",
  ...Object.fromEntries(switches.map((key) => [key, process.env[key] ?? ""])),
  ...all(outsideServices, "none"),
  ...all(switchedOff, ""),
  ...localLinks(origin),
});
