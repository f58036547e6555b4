/*
 * Takes a question from a signed-in viewer, checks it against its category, mails it and stores
 * it. The checks all come before the mail, so a refused question leaves neither a mail nor a row.
 * Anonymity has to hold in both places: the mail's text and the stored author.
 */
import { randomUUID } from "node:crypto";
import type { QuestionCreateInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, UnauthorizedError, validationError } from "../errors";
import type { QuestionRecord } from "./tables";

const longestQuestion = 500;

/** Keeps a question and mails it to whoever answers for its category. */
export const askQuestion = (
  { db, company, viewer, outbox, now }: Context,
  input: QuestionCreateInput,
): QuestionRecord => {
  if (!viewer) throw new UnauthorizedError();
  const category = db.questionCategories.get(input.categoryId);
  // An unknown category, a closed one and one of another company give the same answer.
  if (!company || category?.companyId !== company.id || !category.isActive)
    throw new ApiError("question-category/not-found");
  const content = input.content.trim();
  if (!content) throw validationError({ content: "isNotEmpty" });
  // Counts code points rather than UTF-16 units, so an emoji such as 😀 counts as 1, not 2.
  if (Array.from(content).length > longestQuestion) throw validationError({ content: "max" });
  // Who wanted no name must not be named because the category has changed meanwhile.
  if (input.isAnonymous && !category.anonymous)
    throw new ApiError("question-category/not-anonymous");

  const { firstName, lastName, email } = viewer;
  const from = input.isAnonymous
    ? "Question anonyme"
    : `Question de ${firstName} ${lastName} (${email})`;
  // A category without an address of its own falls back on the company's.
  outbox.send({
    to: category.targetEmail ?? company.email,
    subject: `Boîte à questions : ${category.name}`,
    text: `${from} : ${content}`,
  });
  return db.questions.insert({
    __typename: "Question",
    id: randomUUID(),
    companyId: company.id,
    categoryId: category.id,
    authorId: input.isAnonymous ? null : viewer.id,
    content,
    createdAt: now().toISOString(),
  });
};
