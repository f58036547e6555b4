import { analyticsInstance } from "../../../core/analytics/useTracking";
import type { QuestionCategoryItemFragment } from "./QuestionCategoriesAdministration.generated";

/** What the statistics know of a category that was added or changed. */
export const trackCategory = (
  event: "a_company_question-box_add-new-category" | "a_company_question-box_update",
  {
    id,
    name,
    targetEmail,
    anonymous,
  }: Pick<QuestionCategoryItemFragment, "anonymous" | "id" | "name" | "targetEmail">,
) =>
  analyticsInstance.trackEvent(event, {
    question_box_id: id,
    question_box_name: name,
    question_box_targeted: Boolean(targetEmail),
    question_box_anonymous: anonymous,
  });
