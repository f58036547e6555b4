import { links } from "../settings/links";

const site = links.APP_WEBSITE_URL ?? "";

/** The legal pages that people are sent to. */
export const Urls = {
  termsOfUse: `${site}/cgu`,
  termsOfSubsciption: `${site}/cga`,
  privacyPolicy: `${site}/politique-de-confidentialite`,
} as const;
