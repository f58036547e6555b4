import type { LiteClient } from "algoliasearch/lite";
import { createContext, useContext } from "react";
import type { CampaignIndex } from "./campaignIndexForLocale";

interface AlgoliaValue {
  searchClient: LiteClient;
  campaignIndex: CampaignIndex;
  apiKey: string;
}

export const AlgoliaContext = createContext<AlgoliaValue | undefined>(undefined);

export const useAlgolia = (): AlgoliaValue => {
  const value = useContext(AlgoliaContext);
  if (!value) throw new Error("useAlgolia must be used within a AlgoliaProvider");
  return value;
};
