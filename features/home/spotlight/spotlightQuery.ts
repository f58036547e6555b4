import type { HighlightTargetType } from "../../../core/graphql/types.generated";

const spotlightPageSize = 12;

const targetTypes: HighlightTargetType[] = [
  "ARTICLE",
  "COMPANY_DOCUMENT",
  "COMPANY_FOLDER",
  "PUBLICATION",
  "GATHERING",
];

const page = { take: spotlightPageSize, skip: 0 };

/** The company's pins, and the platform's own. */
export const spotlightVariables = { ...page, filter: { targetType: { in: targetTypes } } };

/** Only the pins that administrators may put in order. */
export const companySpotlightVariables = {
  ...page,
  filter: { company: { id: { isNot: null } }, targetType: { in: targetTypes } },
};
