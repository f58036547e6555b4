/*
 * Builds the dates and beneficiary records that both household seeds share. The draft is spread
 * over the defaults, so whatever it names wins, even a null.
 */
import type { UserRecord } from "../people/records";
import type { BeneficiaryRecord } from "./records";

const day = 24 * 60 * 60 * 1000;

/**
 * Counts days of 24 hours and cuts the time off, leaving the UTC date as YYYY-MM-DD.
 */
export const dayAgo = (now: Date, days: number): string =>
  new Date(now.getTime() - days * day).toISOString().slice(0, 10);

/** One of an employee's family, accepted unless told otherwise. */
export const person = (
  user: UserRecord,
  id: string,
  draft: Pick<BeneficiaryRecord, "birthDate" | "firstName" | "relationship"> &
    Partial<BeneficiaryRecord>,
): BeneficiaryRecord => ({
  __typename: "Beneficiary",
  id,
  companyId: user.companyId,
  userId: user.id,
  lastName: user.lastName,
  unionDate: null,
  updatedAt: user.createdAt,
  status: "ACCEPTED",
  rejectedType: null,
  rejectedReason: null,
  acceptedById: null,
  rejectedById: null,
  proofIds: [],
  ...draft,
});
