import { formatDate } from "../../../core/dates/dates";
import type {
  BeneficiaryRelationship,
  BeneficiaryStatus,
} from "../../../core/graphql/types.generated";

interface Beneficiary {
  firstName: string;
  lastName: string;
  relationship: BeneficiaryRelationship;
  status: BeneficiaryStatus;
  birthDate: Date;
}

const relationships = { PARTNER: "beneficiaryPartner", CHILD: "beneficiaryChild" };
const statuses = {
  PENDING: "beneficiaryStatusPending",
  ACCEPTED: "beneficiaryStatusAccepted",
  REJECTED: "beneficiaryStatusRejected",
};

/** Whom a paper is about, in one line. */
export const beneficiaryLine = (
  { firstName, lastName, relationship, status, birthDate }: Beneficiary,
  t: (key: string) => string,
): string =>
  [
    `${firstName} ${lastName}`,
    t(relationships[relationship]),
    formatDate(birthDate, "L"),
    t(statuses[status]),
  ].join(" - ");
