import { randomUUID } from "node:crypto";
import type { CohortSelectionMode, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { Database } from "../database";
import { validationError } from "../errors";
import { checkPersonFilter } from "../people/checkPersonFilter";

/** How articles, posts and newsletters name their audience when they are saved. */
export interface AudienceInput {
  usersArgsFilter?: UsersArgsFilter | null;
  selectionMode?: CohortSelectionMode | null;
}

const checkChosen = (query: UsersArgsFilter | null, mode: CohortSelectionMode) => {
  checkPersonFilter(query);
  // Whom it was to be for got lost on the way: it would reach everybody.
  if (mode !== "ALL" && !query) throw validationError({ usersArgsFilter: "isNotEmpty" });
};

/** Keeps the audience that something is given. Without one it is for everybody. */
export const keepAudience = (
  db: Database,
  companyId: string,
  { usersArgsFilter, selectionMode }: AudienceInput,
): string => {
  const mode = selectionMode ?? "ALL";
  checkChosen(usersArgsFilter ?? null, mode);
  return db.audiences.insert({
    __typename: "CohortUser",
    id: randomUUID(),
    companyId,
    query: usersArgsFilter ?? null,
    metadata: { selectionMode: mode },
  }).id;
};

/** Changes what the input names of an audience. */
export const changeAudience = (
  db: Database,
  audienceId: string,
  { usersArgsFilter, selectionMode }: AudienceInput,
): void => {
  const stored = db.audiences.get(audienceId);
  if (!stored) return;
  const mode = selectionMode ?? stored.metadata.selectionMode;
  checkChosen(usersArgsFilter === undefined ? stored.query : usersArgsFilter, mode);
  db.audiences.update(audienceId, {
    ...(usersArgsFilter !== undefined && { query: usersArgsFilter }),
    ...(selectionMode && { metadata: { selectionMode } }),
  });
};
