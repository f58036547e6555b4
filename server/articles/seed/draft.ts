import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import type { DrawingName } from "../../catalog/pictures/drawings";
import type { AttachedPaper } from "../../documents/seed/keepPapers";

export interface ArticleDraft {
  /** Where other data name the article. */
  id?: string;
  category: string;
  title: string;
  daysAgo: number;
  cover: DrawingName[];
  contentHTML: string;
  attachments?: AttachedPaper[];
  /** Whom it is for, when not for everybody. */
  audience?: UsersArgsFilter;
  /** How many colleagues like it, of ten. */
  liked: number;
  isPinned?: true;
  isArchived?: true;
}
