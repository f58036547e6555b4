import type { ValueKind } from "../../../ui/forms/layChanges";
import { mergeList } from "../../../ui/forms/mergeList";
import type { CohortUserValue } from "./cohortUserValue";

/**
 * An audience that several administrators change: of people chosen by hand, each keeps whom they have
 * added and taken out; criteria are one choice.
 */
export const audienceKind = (
  /** Writes it as it is sent. */
  inputOf: (cohort: CohortUserValue) => unknown,
): ValueKind<CohortUserValue> => ({
  inputOf,
  merge: (written, before, now) => {
    const isSameKind = ({ mode, isExclusionMode }: CohortUserValue) =>
      mode === "SELECT" && Boolean(isExclusionMode) === Boolean(written.isExclusionMode);
    if (![written, before, now].every(isSameKind)) return undefined;
    const idsOf = ({ userIds }: CohortUserValue) => userIds ?? [];
    return { ...written, userIds: mergeList(idsOf(written), idsOf(before), idsOf(now)) };
  },
});
