/*
 * Checks that a text's length limit is found by its dotted path, through optional, nullable and
 * piped schemas and list rows, and that a missing limit or field gives undefined.
 */
import { expect, test } from "vitest";
import * as z from "zod/mini";
import { maximumLength } from "./schemaFacts";

const text = z.string().check(z.maxLength(40));
const schema = z.object({
  title: text,
  optional: z.optional(z.nullable(text)),
  piped: z.pipe(
    text,
    z.transform((value: string) => value.trim()),
  ),
  free: z.string(),
  rows: z.array(z.object({ name: text })),
});

test.each([
  ["title", 40],
  ["optional", 40],
  ["piped", 40],
  ["free", undefined],
  ["missing", undefined],
  ["rows.0.name", 40],
])("the longest text of %s is %s", (name, length) => {
  expect(maximumLength(schema, name)).toBe(length);
});
