import type { GatheringAccessType } from "../../../core/graphql/types.generated";

const labels: Partial<Record<string, string>> = {
  MANUAL_SELECTION: "manual",
  TARGETED: "criteria",
} satisfies Partial<Record<GatheringAccessType, string>>;

/** How analytics name the audience of an event; everyone, unless it says otherwise. */
export const targetingModeAnalyticsLabel = (mode?: string | null): string =>
  labels[mode ?? ""] ?? "everyone";
