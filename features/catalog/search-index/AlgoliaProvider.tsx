import { useMemo, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { AlgoliaContext } from "./AlgoliaContext";
import { campaignIndexForLocale, type CampaignIndex } from "./campaignIndexForLocale";
import { connectSearch } from "./connectSearch";

interface AlgoliaProviderProps {
  apiKey: string | undefined;
  campaignIndexesName: readonly CampaignIndex[];
  children: ReactNode;
}

/** The one connection of all screens to the search index, in the language of the interface. */
export const AlgoliaProvider = ({
  apiKey,
  campaignIndexesName,
  children,
}: AlgoliaProviderProps) => {
  const { language } = useTranslation().i18n;
  if (!apiKey || !campaignIndexesName.length) throw new Error("Algolia setup failed");
  const campaignIndex = campaignIndexForLocale(campaignIndexesName, language);
  if (!campaignIndex) throw new Error("No Algolia campaign found");
  // One client for each key: it keeps answers, and screens search again when it changes.
  const searchClient = useMemo(() => connectSearch(apiKey), [apiKey]);

  return (
    <AlgoliaContext value={{ searchClient, campaignIndex, apiKey }}>{children}</AlgoliaContext>
  );
};
