import type { GatheringRegistrationStatus } from "../../../core/graphql/types.generated";

export interface Registration {
  id: string;
  status: GatheringRegistrationStatus;
  updatedAt: Date;
  tickets: readonly unknown[];
}

/** How many places wait for their payment, and the registration to pay first. */
export const unpaidPlaces = (registrations: readonly Registration[]) => {
  const unpaid = registrations.filter(({ status }) => status === "PENDING");
  return {
    pending: unpaid[0],
    count: unpaid.reduce((sum, { tickets }) => sum + tickets.length, 0),
  };
};
