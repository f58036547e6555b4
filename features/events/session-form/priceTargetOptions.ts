import type { NumberRange } from "../../targeting/audience/cohortUserValue";
import type { CohortCriteriaOptions } from "../../targeting/editor/cohortCriteria";
import type { GatheringSessionPriceValue } from "./gatheringSessionFormValues";
import { lockCriteria } from "./ticketCriteria";

/** What people who have a ticket already hold its audience to: it may only widen. */
export interface PriceTargetOptions {
  user?: CohortCriteriaOptions & { userMaxTicketCount?: number | null | undefined };
  children?: { age: NumberRange };
  disableUserTarget?: boolean;
  disablePartnerTarget?: boolean;
  disableChildrenTarget?: boolean;
  disableUserCohort?: boolean;
  disableChildrenCohort?: boolean;
}

/** The locks of a ticket that has been sold. */
export const priceTargetOptions = ({
  targets: { USER: user, PARTNER: partner, CHILDREN: children },
}: GatheringSessionPriceValue): PriceTargetOptions => ({
  // Whoever may not have the ticket yet can be let in by any criteria.
  ...(user && {
    user: {
      ...lockCriteria(user.selection?.filters ?? {}),
      userMaxTicketCount: user.userMaxTicketCount,
    },
  }),
  ...(children && { children: { age: { ...children.filters?.age } } }),
  disableUserTarget: Boolean(user),
  disablePartnerTarget: Boolean(partner),
  disableChildrenTarget: Boolean(children),
  disableUserCohort: Boolean(user) && (user?.selection?.mode ?? "ALL") === "ALL",
  disableChildrenCohort: children?.mode === "ALL",
});
