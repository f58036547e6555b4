/*
 * Turns the stored access of an event into form values, with the server's mode names mapped to
 * those of the form.
 */
import type { GatheringAccessFormValues } from "../admin-event-service/gatheringEditFormValues";
import { readAccessFilter } from "../event-access-filter/readAccessFilter";
import type { GatheringAdminEventUpdateAccessGatheringFragment } from "./EventAccessForm.generated";

export const gatheringAccessToFormValues = ({
  access,
}: Pick<GatheringAdminEventUpdateAccessGatheringFragment, "access">): GatheringAccessFormValues => {
  const frozen = access?.frozen ?? false;
  if (access?.mode === "MANUAL_SELECTION")
    return {
      cohort: {
        mode: "SELECT",
        userIds: access.users ?? [],
        isExclusionMode: access.isExclusionMode,
      },
      frozen,
    };
  // The filter is kept twice: parsed for the editor, and as it was stored, so that an untouched
  // audience can be sent back unaltered.
  if (access?.mode === "TARGETED")
    return {
      cohort: { mode: "FILTER", ...readAccessFilter(access.allowedUsersQueryFilter) },
      frozen,
      storedFilter: access.allowedUsersQueryFilter,
    };
  // An event without access data also ends up here and counts as open to all.
  return { cohort: { mode: "ALL" }, frozen };
};
