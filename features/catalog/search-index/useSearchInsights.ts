import { useContext } from "react";
import { AlgoliaContext } from "./AlgoliaContext";
import { sendSearchEvent, type SearchEvent, type SearchEventKind } from "./sendSearchEvent";

/** Reports what a person does after a search. Outside the signed-in area it does nothing. */
export const useSearchInsights = () => {
  const index = useContext(AlgoliaContext)?.campaignIndex.txt;
  const report = (kind: SearchEventKind) => (event: SearchEvent) => {
    if (index) sendSearchEvent(kind, { ...event, index });
  };
  return {
    addedToCartObjectIds: report("addedToCartObjectIds"),
    purchasedObjectIds: report("purchasedObjectIds"),
    convertedObjectIds: report("convertedObjectIds"),
    clickedObjectIds: report("clickedObjectIds"),
  };
};
