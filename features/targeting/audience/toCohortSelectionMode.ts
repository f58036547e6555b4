import type { CohortSelectionMode } from "../../../core/graphql/types.generated";
import type { CohortMode } from "./cohortUserValue";

const modes: Record<CohortMode, CohortSelectionMode> = {
  ALL: "ALL",
  FILTER: "FILTER",
  SELECT: "MANUAL",
};

export const toCohortSelectionMode = (mode: CohortMode): CohortSelectionMode => modes[mode];
