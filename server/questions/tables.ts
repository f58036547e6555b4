import type { SurveyProvider } from "../../core/graphql/types.generated";
import { Collection, type Entity } from "../collection";

/** A subject of the question box. */
export interface QuestionCategoryRecord extends Entity {
  __typename: "QuestionCategory";
  companyId: string;
  name: string;
  description: string | null;
  isActive: boolean;
  /** Questions may be asked without a name. */
  anonymous: boolean;
  /** Who receives its questions, when it isn't the company's own address. */
  targetEmail: string | null;
  createdAt: string;
}

export interface QuestionRecord extends Entity {
  __typename: "Question";
  companyId: string;
  categoryId: string;
  /** Nobody for an anonymous question: not even the table knows. */
  authorId: string | null;
  content: string;
  createdAt: string;
}

/** An outside form that a company asks its people to fill in, for a time. */
export interface SurveyRecord extends Entity {
  __typename: "Survey";
  companyId: string;
  provider: SurveyProvider;
  providerId: string;
  hiddenFieldsPayload: Record<string, string> | null;
  startsAt: string;
  endsAt: string;
}

export const createQuestionsTables = () => ({
  questionCategories: new Collection<QuestionCategoryRecord>(),
  questions: new Collection<QuestionRecord>(),
  surveys: new Collection<SurveyRecord>(),
});
