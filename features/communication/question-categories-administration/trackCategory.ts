import { analyticsInstance } from "../../../core/analytics/useTracking";
import type { QuestionCategoryItemFragment } from "./QuestionCategoriesAdministration.generated";

/** What the statistics know of a category that was added or changed. */
export const trackCategory = (
  change: "add-new-category" | "update",
  { id, name, targetEmail, anonymous }: QuestionCategoryItemFragment,
) =>
  analyticsInstance.trackEvent(`a_company_question-box_${change}`, {
    question_box_id: id,
    question_box_name: name,
    question_box_targeted: Boolean(targetEmail),
    question_box_anonymous: anonymous,
  });
