/*
 * Creates, changes and deletes the categories of the question box. Creating and updating share
 * `readInput`, which checks and trims the input and returns only the fields to write, so both keep
 * the same rules.
 */
import { randomUUID } from "node:crypto";
import * as z from "zod/mini";
import type {
  QuestionCategoryCreateInput,
  QuestionCategoryUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import type { QuestionCategoryRecord } from "./tables";

const email = z.email();

/** What an administrator gives of a category, once it holds. An absent field keeps its value. */
const readInput = ({
  name,
  description,
  targetEmail,
  anonymous,
  isActive,
}: QuestionCategoryUpdateInput): Partial<QuestionCategoryRecord> => {
  // Null passes here because it means no change to the name; only a name that is given but blank
  // is refused.
  if (name != null && !name.trim()) throw validationError({ name: "isNotEmpty" });
  const address = targetEmail?.trim();
  // A blank address skips the check, as it stands for removing the address.
  if (address && !email.safeParse(address).success)
    throw validationError({ targetEmail: "isEmail" });
  // A false condition spreads to nothing, which leaves the field out. Null clears `description`
  // and `targetEmail` but leaves the other three alone; a description of "  " is trimmed to "" and
  // stored as null.
  return {
    ...(name != null && { name: name.trim() }),
    ...(description !== undefined && { description: description?.trim() || null }),
    ...(targetEmail !== undefined && { targetEmail: address || null }),
    ...(anonymous != null && { anonymous }),
    ...(isActive != null && { isActive }),
  };
};

/**
 * `readInput` is spread last, so its trimmed name and any given description or address replace the
 * defaults above it.
 */
export const createCategory = (
  { db, now }: Context,
  companyId: string,
  input: QuestionCategoryCreateInput,
): QuestionCategoryRecord =>
  db.questionCategories.insert({
    __typename: "QuestionCategory",
    id: randomUUID(),
    companyId,
    name: input.name,
    description: null,
    isActive: input.isActive,
    anonymous: input.anonymous,
    targetEmail: null,
    createdAt: now().toISOString(),
    ...readInput(input),
  });

export const updateCategory = (
  { db }: Context,
  id: string,
  input: QuestionCategoryUpdateInput,
): QuestionCategoryRecord => db.questionCategories.update(id, readInput(input));

/** The questions that were asked under it have been sent, and stay as they are. */
export const deleteCategory = ({ db }: Context, id: string): QuestionCategoryRecord => {
  // Fetched before the removal, because the deleted record is the answer.
  const category = db.questionCategories.get(id);
  if (!category) throw new ApiError("question-category/not-found");
  db.questionCategories.remove(id);
  return category;
};
