/*
 * Checks which list chooseHomeBlocks picks, by its length alone. The company's own list holds a
 * single block, so 1 means its own and a larger number the defaults.
 */
import { expect, test } from "vitest";
import { chooseHomeBlocks, defaultHomeBlocks } from "./homeBlocks";

const customisation = {
  __typename: "HomeCustomisationConfig" as const,
  id: "home",
  isEnabled: true,
  hideBestDealBlock: false,
  welcomeMessagePrepend: null,
  welcomeMessageAppend: null,
  blocks: defaultHomeBlocks.filter(({ type }) => type === "BEST_DEALS"),
};
const count = defaultHomeBlocks.length;

// The changes are laid over the customisation above. With seven defaults, the last row expects
// six.
test.each([
  ["its own", {}, 1],
  ["its own, best deals included", { hideBestDealBlock: true }, 1],
  ["the usual ones while its own are off", { isEnabled: false }, count],
  ["the usual ones when it has none", { blocks: [] }, count],
  ["the usual ones without best deals", { blocks: [], hideBestDealBlock: true }, count - 1],
])("a company shows %s", (_case, changes, expected) => {
  expect(chooseHomeBlocks({ ...customisation, ...changes })).toHaveLength(expected);
});
