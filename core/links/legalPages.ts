import { links } from "../settings/links";

const site = links.APP_WEBSITE_URL;

/** The legal pages that people are sent to, where the product has a website. */
export const Urls = site
  ? {
      termsOfUse: `${site}/cgu`,
      termsOfSubsciption: `${site}/cga`,
      legalNotice: `${site}/mentions-legales`,
      suggestPlenvo: `${site}/cse`,
      privacyPolicy: `${site}/politique-de-confidentialite`,
    }
  : undefined;
