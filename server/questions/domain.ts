import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { questionResolvers } from "./resolvers";
import { seedQuestions } from "./seed";

/** The question box and the surveys that companies run. */
export const questions: Domain = {
  resolvers: [questionResolvers],
  owners: { questionCategoryId: ofCompany((db, id) => db.questionCategories.get(id)) },
  rules: { QuestionCategory: { default: "member", fields: { targetEmail: "admin" } } },
  seed: seedQuestions,
};
