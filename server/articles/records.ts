import type { Entity } from "../collection";

export interface ArticleCategoryRecord extends Entity {
  __typename: "ArticleCategory";
  companyId: string;
  name: string;
  coverId: string | null;
}

/** Published from its first day; `archivedAt` is set while it is not. */
export interface ArticleRecord extends Entity {
  __typename: "Article";
  companyId: string;
  authorId: string;
  categoryId: string;
  title: string;
  /** Addresses of this backend's own pictures stand in it without the origin. */
  contentHTML: string;
  coverId: string | null;
  attachmentIds: string[];
  audienceId: string;
  createdAt: string;
  updatedAt: string;
  archivedAt: string | null;
}
