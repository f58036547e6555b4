/*
 * Creates, edits, publishes and deletes a company's posts. New posts go through insert, which
 * checks what the post tells of and fills in the defaults. Changes to an existing post start with
 * ownPublication, which finds it and checks the right to touch it. Publishing and editing both end
 * in tell, which decides whether the change is announced.
 */
import { randomUUID } from "node:crypto";
import type {
  PublicationAddInput,
  PublicationCreateInput,
  PublicationEditInput,
  PublicationTargetType,
} from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { checkOwnFiles, checkOwnPicture } from "../files/checkOwnFiles";
import { forgetTraces } from "../forgetTraces";
import { announce } from "../notifications/announce";
import { deltaToHtml } from "../richText/deltaToHtml";
import { changeAudience, keepAudience } from "../targeting/keepAudience";
import type { PublicationRecord } from "./records";
import { targetOf } from "./targets";

/**
 * Where a new post belongs: the company, and optionally the thing it tells of. Giving either
 * target field makes insert look the target up.
 */
export interface Place {
  companyId: string;
  targetId?: string | null;
  targetType?: PublicationTargetType | null;
}

/** The post that an administrator is about to change. Those of the platform are nobody's here. */
const ownPublication = (context: Context, id: string): PublicationRecord => {
  // A missing post, a viewer who is no administrator and a company out of reach give the same
  // error, so the answer does not reveal that the post exists.
  const post = context.db.publications.get(id);
  if (!post || !context.isAdmin || !reaches(context, post.companyId))
    throw new ApiError("publication/not-found", "No such publication");
  return post;
};

const checkContent = (
  context: Context,
  { title, descriptionHTML, coverId }: Partial<PublicationEditInput>,
) => {
  if (!title?.trim()) throw validationError({ title: "isNotEmpty" });
  // Just a text that is present and blank is refused. Undefined passes, which createPublication
  // relies on when it hands over the title alone.
  if (descriptionHTML?.trim() === "") throw validationError({ descriptionHTML: "isNotEmpty" });
  checkOwnPicture(context, coverId);
};

/** An article tells of itself. */
const tell = (context: Context, { companyId, ...post }: PublicationRecord) => {
  // Drafts and posts without a company stay silent as well. The test on companyId also narrows its
  // type before it is put back for announce.
  if (companyId && post.publishedAt && post.targetType !== "ARTICLE")
    announce(context, "PUBLICATION_PUBLISHED", { ...post, companyId });
};

const insert = (
  context: Context,
  { companyId, targetId = null, targetType = null }: Place,
  content: Pick<PublicationRecord, "title" | "descriptionHTML"> & Partial<PublicationRecord>,
): PublicationRecord => {
  const target = { targetId, targetType };
  if ((targetId || targetType) && !targetOf(context, target))
    throw new ApiError("publication/target-not-found", "Nothing there to tell of");
  // The content is spread last and replaces the defaults, so a caller names just what differs. A
  // post starts as a draft because publishedAt is null.
  return context.db.publications.insert({
    __typename: "Publication",
    id: randomUUID(),
    companyId,
    ...target,
    coverId: null,
    attachmentIds: [],
    audienceId: null,
    createdAt: context.now().toISOString(),
    publishedAt: null,
    ...content,
  });
};

export const addPublication = (
  context: Context,
  place: Place,
  input: PublicationAddInput,
): PublicationRecord => {
  // A file listed twice is attached once, at its first place.
  const attachmentIds = [...new Set(input.attachmentIds)];
  checkContent(context, input);
  checkOwnFiles(context, attachmentIds);
  const post = insert(context, place, {
    title: input.title.trim(),
    descriptionHTML: input.descriptionHTML,
    coverId: input.coverId ?? null,
    attachmentIds,
    audienceId: keepAudience(context.db, place.companyId, input),
  });
  // Publishing goes through the same function as a later publication, so the date and the
  // announcement are handled in one place.
  return input.autoPublish ? publish(context, post.id) : post;
};

/** Drafts a post without an audience: it is for everybody who may read what it tells of. */
export const createPublication = (
  context: Context,
  place: Place,
  { title, description }: PublicationCreateInput,
): PublicationRecord => {
  checkContent(context, { title });
  return insert(context, place, {
    title: title.trim(),
    descriptionHTML: deltaToHtml(description),
  });
};

export const editPublication = (
  context: Context,
  id: string,
  input: PublicationEditInput,
): PublicationRecord => {
  // Read before the update, because the audience is a record of its own that the post refers to by
  // id.
  const { audienceId } = ownPublication(context, id);
  const { title, descriptionHTML, coverId } = input;
  checkContent(context, input);
  // A post that was made without an audience stays without one, whatever the input says about it.
  if (audienceId) changeAudience(context.db, audienceId, input);
  // An undefined cover keeps the present one, while null removes it.
  const changed = context.db.publications.update(id, {
    title: title.trim(),
    descriptionHTML,
    ...(coverId !== undefined && { coverId }),
  });
  // Drafts are filtered out in tell, but an edit to a published post is passed to announce again.
  tell(context, changed);
  return changed;
};

export const addAttachments = (context: Context, id: string, ids: string[]): PublicationRecord => {
  const { attachmentIds } = ownPublication(context, id);
  checkOwnFiles(context, ids);
  // The present files keep their order and new ones follow: a, b with b, c added gives a, b, c.
  return context.db.publications.update(id, {
    attachmentIds: [...new Set([...attachmentIds, ...ids])],
  });
};

export const removeAttachments = (
  context: Context,
  id: string,
  ids: string[],
): PublicationRecord => {
  const { attachmentIds } = ownPublication(context, id);
  // Ids that are not attached are ignored. The files themselves stay in their table.
  return context.db.publications.update(id, {
    attachmentIds: attachmentIds.filter((one) => !ids.includes(one)),
  });
};

export const publish = (context: Context, id: string): PublicationRecord => {
  const { publishedAt } = ownPublication(context, id);
  // Publishing again keeps the first date, though tell is still called.
  const post = context.db.publications.update(id, {
    publishedAt: publishedAt ?? context.now().toISOString(),
  });
  tell(context, post);
  return post;
};

export const deletePublication = (context: Context, id: string): PublicationRecord => {
  // Fetched before the removal, both to check the right to delete and to have the record to
  // return.
  const post = ownPublication(context, id);
  context.db.publications.remove(id);
  // Clears what else refers to this id once the post itself is gone.
  forgetTraces(context.db, [id]);
  return post;
};
