/*
 * Runs typed domains through the schema and expects either the one message of the rule that failed
 * or the cleaned text.
 */
import { expect, test } from "vitest";
import { mailDomainSchema } from "./mailDomainSchema";

const schema = mailDomainSchema({ required: "required", invalidFormat: "format" });

test.each([
  [" new-company.co.uk ", undefined],
  ["  ", "required"],
  ["Company.com", undefined],
  ["company", "format"],
  ["-company.com", "format"],
  ["company.c", "format"],
  ["me@company.com", "format"],
])("the domain %s", (text, message) => {
  const { data, error } = schema.safeParse(text);
  // Issues exist only on failure, so a valid text falls through to the parsed data.
  expect(error?.issues.map((issue) => issue.message) ?? data).toEqual(
    message ? [message] : text.trim().toLowerCase(),
  );
});
