import { lazy, Suspense, type ComponentProps } from "react";

const load = () => import("./CatalogSearchSuggestions");
const Suggestions = lazy(async () => ({ default: (await load()).CatalogSearchSuggestions }));

/** Called when someone enters the field: their code is there before the first letters are. */
export const prepareSuggestions = () => void load().catch(() => {});

export const SearchSuggestionsPanel = (props: ComponentProps<typeof Suggestions>) => (
  <Suspense>
    <Suggestions {...props} />
  </Suspense>
);
