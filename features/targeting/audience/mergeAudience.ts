import { mergeList } from "../../../ui/forms/mergeList";
import type { CohortUserValue } from "./cohortUserValue";

/** People chosen by hand are added and taken out by several administrators; criteria are one choice. */
export const mergeAudience = (
  written: CohortUserValue,
  before: CohortUserValue | undefined,
  now: CohortUserValue,
): CohortUserValue | undefined => {
  const isSameKind = ({ mode, isExclusionMode }: CohortUserValue) =>
    mode === "SELECT" && Boolean(isExclusionMode) === Boolean(written.isExclusionMode);
  if (!before || ![written, before, now].every(isSameKind)) return undefined;
  const [chosen, begun, stored] = [written, before, now].map(({ userIds }) => userIds ?? []);
  return { ...written, userIds: mergeList(chosen!, begun!, stored!) };
};
