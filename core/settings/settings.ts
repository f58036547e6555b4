import * as z from "zod/mini";
import { checkPublished } from "./published.ts";
import { baseAddress, webAddress } from "./webAddress.ts";

// The strict content policy refuses the generated code that the schema library would try first.
z.config({ jitless: true });

const text = z.string();
const optionalText = z.optional(text);
const url = z.string().check(z.refine((value) => URL.canParse(value)));

const appEnvironments = [
  "development",
  "squad-user",
  "squad-admin",
  "squad-transaction",
  "staging",
  "demo",
  "production",
] as const;
export type AppEnvironment = (typeof appEnvironments)[number];

export const settingsSchema = z.object({
  APP_ENV: z.enum(appEnvironments),
  APP_VERSION: optionalText,
  APP_ALGOLIA_APP_ID: text,
  APP_APP_URL: baseAddress,
  APP_WEBHOOK_URL_WEB: url,
  APP_WEBHOOK_URL_MOBILE: url,
  APP_SSO_WEBHOOK_URL_WEB: url,
  APP_SSO_WEBHOOK_URL_MOBILE: url,
  APP_API_URL: baseAddress,
  APP_API_URL_GQL: webAddress,
  APP_BO_URL: url,
  APP_WAITING_ROOM_URL: webAddress,
  APP_STORYLY_TOKEN: optionalText,
  APP_LINK_APP_IOS: text,
  APP_LINK_APP_ANDROID: text,
  APP_GRAPHQL_CLIENT_NAME: text,
  APP_GRAPHQL_CLIENT_VERSION: optionalText,
  APP_CUSTOMERIO_ORGANIZATION_ID: text,
  APP_CUSTOMERIO_SITE_ID: text,
  APP_MIXPANEL_KEY: text,
  APP_HOTJAR_SITE_ID: text,
  APP_SATISMETER_USER_KEY: optionalText,
  APP_SATISMETER_ADMIN_KEY: optionalText,
  APP_MOBILE_APP_UNIVERSAL_LINK: url,
  APP_STRIPE_PUBLISHABLE_KEY: text,
  // Any text turns it on, "false" included: a browser deployment leaves the key out.
  APP_IS_MOBILE_NATIVE: z.pipe(
    optionalText,
    z.transform((value: string | undefined) => Boolean(value)),
  ),
  APP_INTERCOM_ID: text,
  APP_NEWRELIC_LICENSE_KEY: text,
  APP_NEWRELIC_APPLICATION_ID: text,
  APP_NEWRELIC_MOBILE_APP_TOKEN_IOS: text,
  APP_NEWRELIC_MOBILE_APP_TOKEN_ANDROID: text,
  APP_ORDERS_V2_PLAYGROUND_ENABLED: optionalText,
  APP_DISCOUNT_PERCENTAGE_ENABLED: optionalText,
  APP_CLOUDFLARE_TURNSTILE_SITE_KEY: optionalText,
  APP_AUTHENTICATION_CAPTCHA_ENABLED: optionalText,
  APP_GATHERING_COMMUNICATION_PREFERENCES_ENABLED: optionalText,
});

export type Settings = Readonly<z.infer<typeof settingsSchema>>;

/** Checks a record of settings. */
export const parseSettings = (record: Record<string, unknown>): Settings =>
  checkPublished(record, (present) => settingsSchema.safeParse(present));
