import { links } from "../settings/links";

const site = links.APP_WEBSITE_URL ?? "";

/** The legal pages that people are sent to. */
export const Urls = {
  termsOfUse: `${site}/cgu`,
  termsOfSubsciption: `${site}/cga`,
  legalNotice: `${site}/mentions-legales`,
  suggestPlenvo: `${site}/cse`,
  privacyPolicy: `${site}/politique-de-confidentialite`,
} as const;
