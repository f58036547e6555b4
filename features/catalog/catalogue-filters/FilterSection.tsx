import { lazy } from "react";

// They load with the drawer that holds them.
const load = () => import("./FilterAccordion");
export const FilterSections = lazy(async () => ({ default: (await load()).Filters }));
export const FilterSection = lazy(async () => ({ default: (await load()).FilterSection }));
