import type { TFunction } from "i18next";
import {
  audienceCriteria,
  criterionNames,
} from "../../../features/targeting/audience/audienceCriteria";
import type { RecapContent } from "../../../features/targeting/audience/recap";

/**
 * The criteria of an audience by the texts of the recap's grantees: by name those that have a line,
 * then those that have one for each of their fields.
 */
export const criteriaLines = (t: TFunction, content: RecapContent): string[] => {
  const lines = criterionNames
    .toSorted()
    .map((name) => audienceCriteria[name].recap.lines(t, content));
  return [
    ...lines.filter((line) => typeof line === "string"),
    ...lines.filter((line) => typeof line !== "string").flat(),
  ].filter(Boolean);
};
