import type { NotificationTargetRecord } from "./records";

const beneficiary = (
  id: string,
  firstName: string,
  owner: { userId: string; companyId: string },
) => ({
  __typename: "Beneficiary",
  id,
  firstName,
  lastName: "Rousseau",
  ...owner,
});

/**
 * What notifications are about and no table of its own holds. A domain that gets a table takes its
 * records over, with their ids.
 */
export const notificationTargets = (owner: {
  userId: string;
  companyId: string;
}): NotificationTargetRecord[] => [beneficiary("beneficiary-jeanne", "Jeanne", owner)];
