import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import { usersFilterToCohort } from "../../../features/targeting/audience/usersFilterToCohort";

/** What else an audience was chosen by, in the API's words: no criterion stands for it. */
export const unknownCriteria = (query: UsersArgsFilter): string[] =>
  (usersFilterToCohort(query, "FILTER", []).unknown ?? []).map(({ name }) => name);
