/*
 * Connects the question box and the surveys to the GraphQL schema. The mutations only pass their
 * arguments on to `askQuestion` and the category functions and wrap the record in the payload's
 * field. The company fields read the tables themselves: categories as a filtered, paginated list,
 * and the survey that is running now.
 */
import type {
  QuestionCategoryCreateInput,
  QuestionCategoryUpdateInput,
  QuestionCreateInput,
} from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { askQuestion } from "./ask";
import { createCategory, deleteCategory, updateCategory } from "./categories";

interface CategoryId {
  questionCategoryId: string;
}
interface Input<Fields> {
  input: Fields;
}

export const questionResolvers: Resolvers = {
  Mutation: {
    questionCreate: (_source, { input }: Input<QuestionCreateInput>, context) => ({
      question: askQuestion(context, input),
    }),
    questionCategoryCreate: (
      _source,
      { companyId, input }: { companyId: string } & Input<QuestionCategoryCreateInput>,
      context,
    ) => ({ questionCategory: createCategory(context, companyId, input) }),
    questionCategoryUpdate: (
      _source,
      { questionCategoryId, input }: CategoryId & Input<QuestionCategoryUpdateInput>,
      context,
    ) => ({ questionCategory: updateCategory(context, questionCategoryId, input) }),
    questionCategoryDelete: (_source, { questionCategoryId }: CategoryId, context) => ({
      questionCategory: deleteCategory(context, questionCategoryId),
    }),
  },

  Company: {
    /** The newest first, so that an administrator sees what was just added. */
    questionCategoryPagination: ({ id }: { id: string }, args: ListArgs, context) => {
      // Being an administrator is not enough: the company must also be within the viewer's reach.
      // Others get active categories only, which are also the only ones that `askQuestion`
      // accepts.
      const seesAll = context.isAdmin && reaches(context, id);
      const categories = context.db.questionCategories.where(
        ({ companyId, isActive }) => companyId === id && (isActive || seesAll),
      );
      // Sorted before `listOf`, so this order holds when no sorter is given and settles ties when
      // one is. ISO texts of one form sort as times do.
      return listOf(
        categories.toSorted((a, b) => b.createdAt.localeCompare(a.createdAt)),
        args,
      );
    },
    // The application's start asks for it, so suspended people are told of none rather than refused.
    activeSurvey: ({ id }: { id: string }, _args, { db, now, isSuspended }) => {
      if (isSuspended) return null;
      // Compared as text with the stored ISO moments. The start counts and the end does not: a
      // survey that ends at exactly this moment is no longer running.
      const at = now().toISOString();
      return (
        db.surveys.find(
          ({ companyId, startsAt, endsAt }) => companyId === id && startsAt <= at && at < endsAt,
        ) ?? null
      );
    },
  },
};
