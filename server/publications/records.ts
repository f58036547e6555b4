import type { PublicationTargetType } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

/** A post of the feed; a draft until it is published. */
export interface PublicationRecord extends Entity {
  __typename: "Publication";
  /** Null for a post of the platform, which every company shows. */
  companyId: string | null;
  title: string;
  /** Addresses of this backend's own pictures stand in it without the origin. */
  descriptionHTML: string;
  /** What the post announces; null for one on its own. */
  targetType: PublicationTargetType | null;
  targetId: string | null;
  coverId: string | null;
  attachmentIds: readonly string[];
  /** Null for everybody. */
  audienceId: string | null;
  createdAt: string;
  publishedAt: string | null;
}
