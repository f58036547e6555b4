// @vitest-environment happy-dom
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { expect, test } from "vitest";
import { unansweredBy } from "./routerContext";

// Codes that count as an answer must give undefined. For another one the very same error object
// must come back, as toBe compares by identity.
test.each([
  ["auth/token-expired", true],
  ["maintenance/in-progress", true],
  ["entity/not-found", false],
])("who is there, refused with %s: that is an answer (%s)", (code, isAnswer) => {
  const error = new CombinedGraphQLErrors({ errors: [{ message: "", extensions: { code } }] });
  expect(unansweredBy({ data: undefined, error })).toBe(isAnswer ? undefined : error);
});
