/*
 * Describes a newsletter as it is stored, with its contents inside the record and its audience
 * referred to by id.
 */
import type { NewsletterContentType } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

export interface NewsletterContentRecord extends Entity {
  __typename: "NewsletterContent";
  targetType: NewsletterContentType;
  targetId: string;
}

export interface NewsletterRecord extends Entity {
  __typename: "Newsletter";
  companyId: string;
  authorId: string;
  senderName: string;
  replyToEmail: string | null;
  subject: string;
  headlineHTML: string;
  contents: NewsletterContentRecord[];
  /**
   * Sending writes the recipients' ids on that audience, not on the newsletter.
   */
  audienceId: string;
  createdAt: string;
  updatedAt: string;
  /** Null for a draft. */
  sentAt: string | null;
}
