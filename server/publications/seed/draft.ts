import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import type { DrawingName } from "../../catalog/pictures/drawings";
import type { AttachedPaper } from "../../documents/seed/keepPapers";

export interface PostDraft {
  /** Where other data name the post. */
  id?: string;
  title: string;
  daysAgo: number;
  html: string;
  cover?: DrawingName[];
  papers?: AttachedPaper[];
  /** Whom it is for, when not for everybody. */
  audience?: UsersArgsFilter;
  /** How many colleagues like it, of ten. */
  liked?: number;
  isDraft?: true;
  isPinned?: true;
}
