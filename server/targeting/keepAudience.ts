import { randomUUID } from "node:crypto";
import type { CohortSelectionMode, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { Database } from "../database";

/** How articles, posts and newsletters name their audience when they are saved. */
export interface AudienceInput {
  usersArgsFilter?: UsersArgsFilter | null;
  selectionMode?: CohortSelectionMode | null;
}

/** Keeps the audience that something is given. Without one it is for everybody. */
export const keepAudience = (
  db: Database,
  companyId: string,
  { usersArgsFilter, selectionMode }: AudienceInput,
): string =>
  db.audiences.insert({
    __typename: "CohortUser",
    id: randomUUID(),
    companyId,
    query: usersArgsFilter ?? null,
    metadata: { selectionMode: selectionMode ?? "ALL" },
  }).id;

/** Changes what the input names of an audience. */
export const changeAudience = (
  db: Database,
  audienceId: string,
  { usersArgsFilter, selectionMode }: AudienceInput,
): void => {
  db.audiences.update(audienceId, {
    ...(usersArgsFilter !== undefined && { query: usersArgsFilter }),
    ...(selectionMode && { metadata: { selectionMode } }),
  });
};
