/*
 * Notifies the people whom an audience matches now. It compares them with the notifications
 * already stored, so calling it again reaches only newcomers.
 */
import type { NotificationType } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { peopleMatching } from "../targeting/audience";
import { notify } from "./notify";

interface Announced {
  id: string;
  companyId: string;
  audienceId: string | null;
}

/** Tells the audience of something, each person once: those who join it later hear of it then. */
export const announce = (
  context: Context,
  type: NotificationType,
  { id, companyId, audienceId }: Announced,
): void => {
  const { db, viewer } = context;
  // Any notification about the record counts, whatever its type.
  const told = new Set(
    db.notifications.where(({ targetId }) => targetId === id).map(({ userId }) => userId),
  );
  for (const person of peopleMatching(context, companyId, db.audiences.get(audienceId)?.query)) {
    // A person without a membership record passes this check; a deactivated one doesn't.
    const isHere =
      person.status === "ACTIVATED" && !db.memberships.get(person.membershipId)?.deactivatedAt;
    // Whoever is acting needs no news of it.
    if (isHere && person.id !== viewer?.id && !told.has(person.id))
      notify(context, person.id, { type, targetId: id, authorId: companyId });
  }
};
