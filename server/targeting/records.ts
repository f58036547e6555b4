import type { CohortSelectionMode, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

/** An audience that something was given: an article, a post, a newsletter, an allowance. */
export interface AudienceRecord extends Entity {
  __typename: "CohortUser";
  /** Whose people it is chosen among: the company's and those of the companies below it. */
  companyId: string;
  query: UsersArgsFilter | null;
  metadata: { selectionMode: CohortSelectionMode };
  /** Whom it held when it was used: from then on it stays as it was. */
  frozenUserIds?: string[];
}
