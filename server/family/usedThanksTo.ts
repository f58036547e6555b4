import { grantsOf } from "../allowances/grants";
import type { Context } from "../context";
import { audienceOf } from "../events/invited";
import { priceOf, sessionsOf } from "../events/places";
import type { GatheringRecord } from "../events/records";
import { isInAudience } from "../targeting/audience";
import { markReplaced } from "./markReplaced";
import type { ProofFileRecord } from "./records";

type Moment = Pick<Context, "db" | "now">;

/** What was given to those of an audience. */
interface Gift {
  code: "proof-file/has-used-gathering-event" | "proof-file/has-used-subvention";
  name: string;
  /** Whether it is meant for the paper's owner, as things stand. */
  isMeant: () => boolean;
}

const hasPaid = (moment: Moment, gathering: GatheringRecord, user: string): boolean =>
  sessionsOf(moment, gathering).some((session) =>
    session.registrations.some(
      ({ userId, status, tickets }) =>
        userId === user &&
        status === "ACCEPTED" &&
        tickets.some(({ priceId }) => (priceOf(session, priceId)?.price ?? 0) > 0),
    ),
  );

/** Answers as if a paper were rejected: an older one that it replaced counts again. */
const asRejected = <Answer>({ db }: Moment, paper: ProofFileRecord, ask: () => Answer): Answer => {
  const before = db.proofFiles
    .where(({ userId }) => userId === paper.userId)
    .map((one) => ({ one, status: one.status, replacedAt: one.replacedAt }));
  paper.status = "REJECTED";
  markReplaced(db, paper, paper.updatedAt);
  const answer = ask();
  for (const { one, ...state } of before) Object.assign(one, state);
  return answer;
};

/** The paid event or the used allowance that a person has only thanks to this approved paper. */
export const usedThanksTo = (moment: Moment, paper: ProofFileRecord): Gift | undefined => {
  const { db } = moment;
  const user = db.users.get(paper.userId);
  if (!user || paper.status !== "APPROVED") return undefined;
  const events = db.gatherings
    .where((gathering) => hasPaid(moment, gathering, user.id))
    .map((gathering): Gift => ({
      code: "proof-file/has-used-gathering-event",
      name: gathering.name,
      isMeant: () => audienceOf(moment, gathering, gathering.access)(user),
    }));
  const allowances = grantsOf(db, user)
    .filter(({ grant }) => grant.amountConsumed > 0 || grant.quantityConsumed > 0)
    .map(({ allowance: { name, companyId, audienceId } }): Gift => ({
      code: "proof-file/has-used-subvention",
      name,
      isMeant: () => isInAudience(moment, user, companyId, db.audiences.get(audienceId)),
    }));
  const meant = [...allowances, ...events].filter(({ isMeant }) => isMeant());
  return asRejected(moment, paper, () => meant.find(({ isMeant }) => !isMeant()));
};
