import { patientLazy } from "../../../core/timing/patientLazy";

// They load with the drawer that holds them.
const load = () => import("./FilterAccordion");
export const FilterSections = patientLazy(async () => ({ default: (await load()).Filters }));
export const FilterSection = patientLazy(async () => ({ default: (await load()).FilterSection }));
