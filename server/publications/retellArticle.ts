import type { ArticleEditInput } from "../../core/graphql/types.generated";
import type { ArticleRecord } from "../articles/records";
import type { Database } from "../database";
import { changeAudience } from "../targeting/keepAudience";

/** The post about an article says what the article says, and to the same people. */
export const retellArticle = (
  db: Database,
  { id, title, contentHTML }: ArticleRecord,
  input: ArticleEditInput,
): void => {
  for (const post of db.publications.where(({ targetId }) => targetId === id)) {
    db.publications.update(post.id, { title, descriptionHTML: contentHTML });
    if (post.audienceId) changeAudience(db, post.audienceId, input);
  }
};
