/*
 * Checks the segment form and turns a segment from its stored shape into form values and from
 * those into what is sent. A form starts from toSegmentValues or from newSegment, and
 * toSegmentInput takes the values back out. The two exported schemas share their rules and differ
 * only in the translations their messages come from.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import { isReadable } from "../user-segment-record/readableCriteria";
import type { UserSegmentAndCriteria } from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";
import type { UserSegmentIdSettingsViewQuery } from "./UserSegmentIdSettingsView.generated";

/**
 * The trim comes first, so the lengths count without outer spaces: "  ab " becomes "ab", and 2
 * characters are too few. An empty name would break both minimums; abort stops at the first, so it
 * gets one message.
 */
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
    selectionType: z.enum(UserSegmentSelectionType),
    includedUserIds: z.array(z.string()),
    excludedUserIds: z.array(z.string()),
    // The builder writes it, and the server checks the rest.
    criteria: z.optional(z.custom<UserSegmentAndCriteria>(isReadable)),
  });

export const userSegmentCreateFormSchema = (t: TFunction<"userSegment", "userSegmentCreateForm">) =>
  segmentFormSchema((rule) => t(`fields.name.errors.${rule}`));

export const userSegmentIdSettingsFormSchema = (
  t: TFunction<"userSegment", "userSegmentIdSettingsView">,
) => segmentFormSchema((rule) => t(`fields.name.errors.${rule}`));

export interface SegmentFormValues extends UserSegmentSelectionValue {
  name: string;
}

type StoredSegment = NonNullable<
  NonNullable<UserSegmentIdSettingsViewQuery["company"]>["userSegment"]
>;

/**
 * Lists stored as null become empty arrays, since useChosenPeople joins and merges them without a
 * check. Without stored criteria the key is left out altogether.
 */
export const toSegmentValues = (segment: StoredSegment): SegmentFormValues => ({
  name: segment.name,
  selectionType: segment.selectionType,
  includedUserIds: segment.includedUserIds ?? [],
  excludedUserIds: segment.excludedUserIds ?? [],
  ...(segment.criteria && { criteria: segment.criteria as unknown as UserSegmentAndCriteria }),
});

export const newSegment: SegmentFormValues = {
  name: "",
  selectionType: "ALL",
  includedUserIds: [],
  excludedUserIds: [],
};

/** What the creation and the correction of a segment send. */
export const toSegmentInput = ({ criteria, ...values }: SegmentFormValues) => ({
  ...values,
  canAddUserAutomatically: true,
  canRemoveUserAutomatically: true,
  ...(criteria && { criteria: { ...criteria } }),
});
