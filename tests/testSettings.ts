/**
 * Gives unit tests a fixed record of settings, independent of the environment they run in. Web
 * addresses are built from one origin, so a change of it carries through, while the mobile
 * callbacks use the app's own scheme.
 */
const origin = "http://localhost:3000";
/**
 * A text like any other: code that only asks whether a setting is filled in takes these services
 * as configured.
 */
const none = "none";

/** A complete settings record for unit tests. */
export const testSettings: Record<string, string> = {
  APP_ENV: "development",
  APP_VERSION: "3.49.0",
  APP_ALGOLIA_APP_ID: "local",
  APP_APP_URL: origin,
  APP_WEBHOOK_URL_WEB: origin,
  APP_WEBHOOK_URL_MOBILE: "plenvo://localhost",
  APP_SSO_WEBHOOK_URL_WEB: `${origin}/auth/sso/callback`,
  APP_SSO_WEBHOOK_URL_MOBILE: "plenvo://localhost/auth/sso/callback",
  APP_API_URL: `${origin}/api`,
  APP_API_URL_GQL: `${origin}/api/graphql`,
  APP_BO_URL: `${origin}/back-office`,
  APP_WAITING_ROOM_URL: `${origin}/api/waiting-room`,
  APP_LINK_APP_IOS: `${origin}/ios`,
  APP_LINK_APP_ANDROID: `${origin}/android`,
  APP_GRAPHQL_CLIENT_NAME: "test",
  APP_GRAPHQL_CLIENT_VERSION: "3.49.0",
  APP_CUSTOMERIO_ORGANIZATION_ID: none,
  APP_CUSTOMERIO_SITE_ID: none,
  APP_MIXPANEL_KEY: none,
  APP_HOTJAR_SITE_ID: none,
  APP_MOBILE_APP_UNIVERSAL_LINK: origin,
  APP_STRIPE_PUBLISHABLE_KEY: none,
  APP_INTERCOM_ID: none,
  APP_NEWRELIC_LICENSE_KEY: none,
  APP_NEWRELIC_APPLICATION_ID: none,
  APP_NEWRELIC_MOBILE_APP_TOKEN_IOS: none,
  APP_NEWRELIC_MOBILE_APP_TOKEN_ANDROID: none,
};
