/*
 * Finds, adds, edits, copies and deletes newsletters. Access is settled in steps: findNewsletter
 * gives null for what the viewer may not manage, ownNewsletter makes that an error, and ownDraft
 * also refuses what was sent. Changes pass through these before they write. Each newsletter points
 * to an audience record, which is created, changed and removed along with it.
 */
import { randomUUID } from "node:crypto";
import type {
  NewsletterAddInput,
  NewsletterContentInput,
  NewsletterEditInput,
} from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { changeAudience, keepAudience } from "../targeting/keepAudience";
import { isEmail } from "./isEmail";
import type { NewsletterContentRecord, NewsletterRecord } from "./records";

export const findNewsletter = (context: Context, id: string): NewsletterRecord | null => {
  const newsletter = context.db.newsletters.get(id);
  return newsletter && context.isAdmin && reaches(context, newsletter.companyId)
    ? newsletter
    : null;
};

/**
 * Missing, out of reach and not an admin all end in the same error, so the answer doesn't tell
 * them apart.
 */
export const ownNewsletter = (context: Context, id: string): NewsletterRecord => {
  const newsletter = findNewsletter(context, id);
  if (!newsletter) throw new ApiError("newsletter/not-found");
  return newsletter;
};

/**
 * Once sentAt is set, neither editing nor deleting gets past this.
 */
const ownDraft = (context: Context, id: string): NewsletterRecord => {
  const newsletter = ownNewsletter(context, id);
  if (newsletter.sentAt) throw new ApiError("newsletter/already-sent");
  return newsletter;
};

const check = ({ senderName, subject, replyToEmail }: NewsletterAddInput) => {
  // Both ends count: a sender name of 30 passes, while an empty one or one of 31 fails. Only the
  // first failing field is reported.
  const isText = (text: string, longest: number) => text.length > 0 && text.length <= longest;
  if (!isText(senderName, 30)) throw validationError({ senderName: "length" });
  if (!isText(subject, 75)) throw validationError({ subject: "length" });
  if (replyToEmail && !isEmail(replyToEmail)) throw validationError({ replyToEmail: "isEmail" });
};

/**
 * Every call makes new ids, so an edit replaces all contents and old content ids stop working,
 * even for unchanged targets. Whether a target exists is not asked here; findContent looks it up
 * on reading.
 */
const toContents = (contents: NewsletterContentInput[]): NewsletterContentRecord[] =>
  contents.map(({ contentType, contentId }) => ({
    __typename: "NewsletterContent",
    id: randomUUID(),
    targetType: contentType,
    targetId: contentId,
  }));

export const addNewsletter = (
  context: Context,
  companyId: string,
  input: NewsletterAddInput,
): NewsletterRecord => {
  const { db, viewer } = context;
  if (!viewer) throw new ApiError("company/not-found");
  // Comes before keepAudience, so that refused input leaves no audience behind.
  check(input);
  const createdAt = context.now().toISOString();
  return db.newsletters.insert({
    __typename: "Newsletter",
    id: randomUUID(),
    companyId,
    authorId: viewer.id,
    senderName: input.senderName,
    replyToEmail: input.replyToEmail || null,
    subject: input.subject,
    headlineHTML: input.headlineHTML,
    contents: toContents(input.contents),
    audienceId: keepAudience(db, companyId, input),
    createdAt,
    updatedAt: createdAt,
    sentAt: null,
  });
};

export const editNewsletter = (
  context: Context,
  id: string,
  input: NewsletterEditInput,
): NewsletterRecord => {
  const { db } = context;
  // Access and draft state are settled before the input is checked, so somebody without access
  // learns nothing about the fields.
  const { audienceId } = ownDraft(context, id);
  const { senderName, subject, headlineHTML, contents, replyToEmail } = input;
  check(input);
  changeAudience(db, audienceId, input);
  // The audience keeps its id and is changed in place. A reply address left undefined stays as it
  // was, while null or an empty text clears it.
  return db.newsletters.update(id, {
    senderName,
    subject,
    headlineHTML,
    contents: toContents(contents),
    ...(replyToEmail !== undefined && { replyToEmail: replyToEmail || null }),
    updatedAt: context.now().toISOString(),
  });
};

/** The copy is a draft, whatever became of the first. */
export const duplicateNewsletter = (context: Context, id: string): NewsletterRecord => {
  // Not ownDraft, because a sent newsletter may be copied too.
  const newsletter = ownNewsletter(context, id);
  const { senderName, subject, headlineHTML, replyToEmail, companyId, contents } = newsletter;
  // The filter and mode are copied rather than the audience's id: deleting a newsletter removes
  // its audience, which would otherwise take the other's away. If the audience is gone, the copy
  // starts with an empty filter and "ALL".
  const audience = context.db.audiences.get(newsletter.audienceId);
  return addNewsletter(context, companyId, {
    senderName,
    subject,
    headlineHTML,
    replyToEmail,
    contents: contents.map(({ targetType, targetId }) => ({
      contentType: targetType,
      contentId: targetId,
    })),
    usersArgsFilter: audience?.query ?? {},
    selectionMode: audience?.metadata.selectionMode ?? "ALL",
  });
};

export const deleteNewsletter = (context: Context, id: string): NewsletterRecord => {
  // Read before the removal, so that the caller still gets the deleted record; its audienceId is
  // also needed to remove the audience.
  const newsletter = ownDraft(context, id);
  context.db.audiences.remove(newsletter.audienceId);
  context.db.newsletters.remove(id);
  return newsletter;
};
