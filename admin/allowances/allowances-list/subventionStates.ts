import type { TFunction } from "i18next";
import type { SubventionState } from "../../../core/graphql/types.generated";
import type { TagColor } from "../../../ui/controls/Tag";

/** How each state of an allowance is called and coloured. */
export const subventionStates = (
  t: TFunction,
): Record<SubventionState, { label: string; color: TagColor }> => ({
  DRAFT: { label: t("subventions.state.draft"), color: "black" },
  COMPLETED: { label: t("subventions.state.completed"), color: "black" },
  ABORTED: { label: t("subventions.state.aborted"), color: "neutral" },
  PUBLISHED: { label: t("subventions.state.published"), color: "primary" },
  READY: { label: t("subventions.state.ready"), color: "warning" },
  CONFIRMED: { label: t("subventions.state.confirmed"), color: "danger" },
});
