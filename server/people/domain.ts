import { ofCompany, type FindOwner } from "../access/owner";
import type { Domain } from "../domain";
import { companyResolvers } from "./companyUpdate";
import { consentResolvers } from "./consents";
import { customFieldResolvers } from "./customFields";
import { invitationResolvers } from "./invitations/resolvers";
import { memberResolvers } from "./memberships";
import { peopleResolvers } from "./resolvers";
import { securityResolvers } from "./security";
import { seedPeople } from "./seed";

const user: FindOwner = (db, id) => {
  const found = db.users.get(id);
  return found && { companyId: found.companyId, userId: found.id };
};

/** Companies and their members. */
export const people: Domain = {
  resolvers: [
    peopleResolvers,
    companyResolvers,
    memberResolvers,
    customFieldResolvers,
    invitationResolvers,
    consentResolvers,
    securityResolvers,
  ],
  owners: {
    companyId: (db, id) => (db.companies.get(id) ? { companyId: id } : undefined),
    userId: user,
    registeredUserId: user,
    companyMembershipId: ofCompany((db, id) => db.memberships.get(id)),
    invitationId: ofCompany((db, id) => db.invitations.get(id)),
  },
  withoutOwner: ["logoId"],
  rules: { Invitation: { default: "self", fields: {} } },
  seed: seedPeople,
};
