import type { UserSubventionCardFragment } from "./AdvantagesPage.generated";

/** An allowance with how often its holder may still claim on it, once that is known. */
export type SubventionCard = UserSubventionCardFragment & {
  remainingReimbursementRequests?: number | null | undefined;
};
