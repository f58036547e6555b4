import type { UserSegmentAndCriteria } from "./userSegmentCriteria";

/** Whether a node holds no text that was typed for a number or a day and is none. */
export const isReadable = (node: unknown): boolean =>
  typeof node === "object" && node
    ? Object.values(node).every(isReadable)
    : !Number.isNaN(node) && node !== "Invalid Date";

/** The criteria that can be asked for already. */
export const readableCriteria = (root: UserSegmentAndCriteria): UserSegmentAndCriteria => ({
  ...root,
  criterias: root.criterias.filter(isReadable),
});
