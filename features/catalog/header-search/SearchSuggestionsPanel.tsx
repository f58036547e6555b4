import { Suspense, type ComponentProps } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";

const load = () => import("./CatalogSearchSuggestions");
const Suggestions = patientLazy(async () => ({ default: (await load()).CatalogSearchSuggestions }));

/** Called when someone enters the field: their code is there before the first letters are. */
export const prepareSuggestions = () => void load().catch(() => {});

export const SearchSuggestionsPanel = (props: ComponentProps<typeof Suggestions>) => (
  <Suspense>
    <Suggestions {...props} />
  </Suspense>
);
