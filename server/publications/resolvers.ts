import type {
  PublicationAddInput,
  PublicationCreateInput,
  PublicationEditInput,
} from "../../core/graphql/types.generated";
import { pictureUrl } from "../files/resolvers";
import { highlightOf } from "../highlights/highlights";
import type { CompanyRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import { textOf } from "../richText/textOf";
import { withOrigin } from "../richText/withOrigin";
import {
  addAttachments,
  addPublication,
  createPublication,
  deletePublication,
  editPublication,
  publish,
  removeAttachments,
  type Place,
} from "./changes";
import { mayReadPublication, readablePublications } from "./read";
import type { PublicationRecord } from "./records";
import { targetOf } from "./targets";

interface Id {
  publicationId: string;
}
interface Input<Fields> {
  input: Fields;
}
type Attachments = Id & Input<{ attachmentIds: string[] }>;

export const publicationResolvers: Resolvers = {
  Query: {
    publication: (_source, { publicationId }: Id, context) => {
      const post = context.db.publications.get(publicationId);
      return post && mayReadPublication(context, post) ? post : null;
    },
  },

  Mutation: {
    publicationAdd: (
      _source,
      { input, ...place }: Place & Input<PublicationAddInput>,
      context,
    ) => ({ publication: addPublication(context, place, input) }),
    publicationCreate: (
      _source,
      { input, ...place }: Place & Input<PublicationCreateInput>,
      context,
    ) => ({ publication: createPublication(context, place, input) }),
    publicationEdit: (
      _source,
      { publicationId, input }: Id & Input<PublicationEditInput>,
      context,
    ) => ({ publication: editPublication(context, publicationId, input) }),
    publicationAddAttachment: (_source, { publicationId, input }: Attachments, context) => ({
      publication: addAttachments(context, publicationId, input.attachmentIds),
    }),
    publicationRemoveAttachment: (_source, { publicationId, input }: Attachments, context) => ({
      publication: removeAttachments(context, publicationId, input.attachmentIds),
    }),
    publicationPublish: (_source, { publicationId }: Id, context) => ({
      publication: publish(context, publicationId),
    }),
    publicationDelete: (_source, { publicationId }: Id, context) => ({
      publication: deletePublication(context, publicationId),
    }),
    /** Who has seen the feed needs no more news of its posts. */
    publicationsRead: (_source, _args, { db, viewer, now }) => {
      const unread = db.notifications.where(
        ({ userId, type, readAt }) =>
          userId === viewer?.id && type === "PUBLICATION_PUBLISHED" && readAt === null,
      );
      for (const { id } of unread) db.notifications.update(id, { readAt: now().toISOString() });
      return { count: unread.length };
    },
  },

  Company: {
    publicationsPagination: (
      { id }: CompanyRecord,
      { withGlobal, ...args }: ListArgs & { withGlobal?: boolean | null },
      context,
    ) => listOf(readablePublications(context, id, withGlobal ?? false), args),
  },

  Publication: {
    company: ({ companyId }: PublicationRecord, _args, { db }) =>
      db.companies.get(companyId) ?? null,
    description: ({ descriptionHTML }: PublicationRecord) => textOf(descriptionHTML),
    descriptionHTML: ({ descriptionHTML }: PublicationRecord, _args, context) =>
      withOrigin(descriptionHTML, context),
    target: (post: PublicationRecord, _args, context) => targetOf(context, post) ?? null,
    cover: ({ coverId }: PublicationRecord, _args, { db }) => db.pictures.get(coverId) ?? null,
    coverURL: ({ coverId }: PublicationRecord, _args, context) => pictureUrl(context, coverId),
    attachmentsPagination: ({ attachmentIds }: PublicationRecord, _args, { db }) =>
      pageOf(attachmentIds.flatMap((id) => db.files.get(id) ?? [])),
    isHighlighted: ({ id }: PublicationRecord, _args, { db }) =>
      highlightOf(db, { targetId: id, targetType: "PUBLICATION" }) !== undefined,
    cohort: ({ audienceId }: PublicationRecord, _args, { db }) =>
      db.audiences.get(audienceId) ?? null,
  },
};
