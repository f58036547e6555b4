/** The public site; its real address comes with the first deployment. */
const site = "https://www.plenvo.example";

/** The legal pages that people are sent to. */
export const Urls = {
  termsOfUse: `${site}/cgu`,
  termsOfSubsciption: `${site}/cga`,
  privacyPolicy: `${site}/politique-de-confidentialite`,
} as const;
