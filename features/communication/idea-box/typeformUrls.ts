import { links } from "../../../core/settings/links";

/** The forms for ideas, by the language of the interface. */
export const TypeformUrls = {
  fr: { userIdea: links.APP_IDEA_FORM_FR_URL, adminIdea: links.APP_ADMIN_IDEA_FORM_FR_URL },
  en: { userIdea: links.APP_IDEA_FORM_EN_URL, adminIdea: links.APP_ADMIN_IDEA_FORM_EN_URL },
};
