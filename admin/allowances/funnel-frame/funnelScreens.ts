import { lazy } from "react";

// One piece of code for each later step: nobody waits for them on the first one.

export const SubventionSummary = lazy(async () => ({
  default: (await import("../allowance-recap/SubventionSummary")).SubventionSummary,
}));
