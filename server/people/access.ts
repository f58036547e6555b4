import type { Database } from "../database";
import { stateOf } from "./members";
import type { UserRecord } from "./records";

const labels: Record<ReturnType<typeof stateOf>, string> = {
  ADMIN: "Administrateur",
  CREATED: "À inviter",
  DEACTIVATED: "Désactivé",
  INVITED: "Invité",
  USER: "Utilisateur",
};

/** Where somebody stands, in the words of the files that administrators get. */
export const accessOf = (db: Database, user: UserRecord): string => {
  const membership = db.memberships.get(user.membershipId);
  return membership ? labels[stateOf(membership, user)] : "";
};
