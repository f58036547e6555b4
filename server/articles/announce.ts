import type { Context } from "../context";
import { notify } from "../notifications/notify";
import { peopleMatching } from "../targeting/audience";
import type { ArticleRecord } from "./records";

/** Tells the audience of an article, each person once: those who join it later hear of it then. */
export const announce = (context: Context, article: ArticleRecord): void => {
  const { db, viewer } = context;
  const told = new Set(
    db.notifications.where(({ targetId }) => targetId === article.id).map(({ userId }) => userId),
  );
  const audience = db.audiences.get(article.audienceId);
  for (const person of peopleMatching(context, article.companyId, audience?.query)) {
    const isHere =
      person.status === "ACTIVATED" && !db.memberships.get(person.membershipId)?.deactivatedAt;
    if (isHere && person.id !== viewer?.id && !told.has(person.id))
      notify(context, person.id, {
        type: "ARTICLE_PUBLISHED",
        targetId: article.id,
        authorId: article.companyId,
      });
  }
};
