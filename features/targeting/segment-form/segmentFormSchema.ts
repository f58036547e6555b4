import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import type { UserSegmentAndCriteria } from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";

const segmentFormSchema = (message: (rule: "maxLength" | "minLength" | "required") => string) =>
  z.object({
    name: z
      .string()
      .check(
        z.trim(),
        z.minLength(1, { error: message("required"), abort: true }),
        z.minLength(3, message("minLength")),
        z.maxLength(100, message("maxLength")),
      ),
    segment: z.object({
      selectionType: z.enum(UserSegmentSelectionType),
      includedUserIds: z.array(z.string()),
      excludedUserIds: z.array(z.string()),
      // The builder writes it, and the server checks it.
      criteria: z.optional(z.custom<UserSegmentAndCriteria>()),
    }),
  });

export const userSegmentCreateFormSchema = (t: TFunction<"userSegment", "userSegmentCreateForm">) =>
  segmentFormSchema((rule) => t(`fields.name.errors.${rule}`));

export const userSegmentIdSettingsFormSchema = (
  t: TFunction<"userSegment", "userSegmentIdSettingsView">,
) => segmentFormSchema((rule) => t(`fields.name.errors.${rule}`));

export interface SegmentFormValues {
  name: string;
  segment: UserSegmentSelectionValue;
}

export const newSegment: SegmentFormValues = {
  name: "",
  segment: { selectionType: "ALL", includedUserIds: [], excludedUserIds: [] },
};

/** What both the creation and the update of a segment send. */
export const toSegmentInput = ({ name, segment }: SegmentFormValues) => ({
  name,
  selectionType: segment.selectionType,
  includedUserIds: segment.includedUserIds,
  excludedUserIds: segment.excludedUserIds,
  canAddUserAutomatically: true,
  canRemoveUserAutomatically: true,
  ...(segment.criteria && { criteria: { ...segment.criteria } }),
});
