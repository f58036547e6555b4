/*
 * Answers the GraphQL fields of newsletters. Mutations hand the context and their arguments to the
 * functions that change or send, then wrap the record they return. The status isn't stored: it
 * follows from the date of sending, both when a newsletter shows it and when the list is filtered
 * by it. The remaining fields look up related records by id at the time of the query.
 */
import type { NewsletterAddInput, NewsletterEditInput } from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import { listOf, type ListArgs } from "../query/list";
import { pageOf, type PageArgs } from "../query/page";
import type { Resolvers } from "../resolvers";
import { localSettings } from "../settings";
import { peopleOf } from "../targeting/audience";
import {
  addNewsletter,
  deleteNewsletter,
  duplicateNewsletter,
  editNewsletter,
  findNewsletter,
} from "./changes";
import { findContent } from "./contents";
import type { NewsletterContentRecord, NewsletterRecord } from "./records";
import { sendNewsletter, sendTest } from "./send";

interface NewsletterId {
  newsletterId: string;
}

/**
 * Used for the field and for the list's filter, so that the two can't disagree.
 */
const statusOf = ({ sentAt }: NewsletterRecord) => (sentAt ? "SENT" : "DRAFT");

export const newsletterResolvers: Resolvers = {
  Query: {
    newsletter: (_source, { newsletterId }: NewsletterId, context) =>
      findNewsletter(context, newsletterId),
    // Drafts, which have no date of sending, come by their last change.
    newsletterPagination: (_source, args: ListArgs, context) =>
      listOf(
        context.db.newsletters
          .where(({ companyId }) => reaches(context, companyId))
          .toSorted((a, b) => b.updatedAt.localeCompare(a.updatedAt)),
        args,
        { status: statusOf },
      ),
  },

  Mutation: {
    newsletterAdd: (
      _source,
      { companyId, input }: { companyId: string; input: NewsletterAddInput },
      context,
    ) => ({ newsletter: addNewsletter(context, companyId, input) }),
    newsletterEdit: (
      _source,
      { newsletterId, input }: NewsletterId & { input: NewsletterEditInput },
      context,
    ) => ({ newsletter: editNewsletter(context, newsletterId, input) }),
    newsletterSend: (_source, { newsletterId }: NewsletterId, context) => ({
      newsletter: sendNewsletter(context, newsletterId),
    }),
    // Leaves the date of sending alone, so the newsletter is still a draft after a test mail.
    newsletterSendTest: (
      _source,
      { newsletterId, email }: NewsletterId & { email: string },
      context,
    ) => ({ newsletter: sendTest(context, newsletterId, email) }),
    newsletterDuplicate: (_source, { newsletterId }: NewsletterId, context) => ({
      newsletter: duplicateNewsletter(context, newsletterId),
    }),
    newsletterDelete: (_source, { newsletterId }: NewsletterId, context) => ({
      newsletter: deleteNewsletter(context, newsletterId),
    }),
  },

  Newsletter: {
    status: statusOf,
    // Null when the author's record is no longer there.
    author: ({ authorId }: NewsletterRecord, _args, { db }) => db.users.get(authorId) ?? null,
    // Comes from the settings for the request's origin, so it is the same for all newsletters
    // there, unlike the sender's name.
    senderEmail: (_newsletter, _args, { origin }) =>
      localSettings(origin).APP_NEWSLETTER_SENDER_EMAIL,
    // The record keeps the headline as HTML only, so there is no delta to give.
    headlineDelta: () => null,
    newsletterContentPagination: ({ contents }: NewsletterRecord) => pageOf(contents),
    cohort: ({ audienceId }: NewsletterRecord, _args, { db }) =>
      db.audiences.get(audienceId) ?? null,
    // A draft has no recipients yet and gets an empty page, even if its audience already matches
    // people; cohort is the field that leads to those. A sent newsletter whose audience is missing
    // gets an empty page too.
    recipientsPagination: ({ audienceId, sentAt }: NewsletterRecord, page: PageArgs, context) => {
      const audience = context.db.audiences.get(audienceId);
      return pageOf(sentAt && audience ? peopleOf(context, audience) : [], page);
    },
  },

  NewsletterContent: {
    // Looked up for whoever asks, so the same content can have a target for one viewer and null
    // for another.
    target: (content: NewsletterContentRecord, _args, context) =>
      findContent(context, content)?.record ?? null,
  },
};
