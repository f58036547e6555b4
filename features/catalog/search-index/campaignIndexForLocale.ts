import i18next from "i18next";
import { defaultLanguage, languages } from "../../../core/i18n/languages";

export interface CampaignIndex {
  /** The index's name in the search service. */
  txt: string;
  entity: string;
  locale: string;
}

/** The campaigns' index in the language of the interface. */
export const campaignIndexForLocale = <Index extends CampaignIndex>(
  indexes: readonly Index[],
  language = i18next.language,
): Index | undefined => {
  const locale = languages.find((known) => known === language) ?? defaultLanguage;
  return indexes.find((index) => index.entity === "campaign" && index.locale === locale);
};
