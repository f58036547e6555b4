import type { TFunction } from "i18next";
import { expect, test } from "vitest";
import { luccaSchema, salesforceSchema } from "./credentialsSchemas";

const t = ((key: string) => key.replace("fields.", "")) as unknown as TFunction<"userIntegration">;
const apiKey = "1b4e28ba-2fa1-11d2-883f-0016d3cca427";

test.each([
  ["demo.software.net", apiKey, []],
  ["", "", ["domain.errors.required", "apiKey.errors.required"]],
  ["software.net", apiKey, ["domain.errors.format"]],
  ["a.demo.software.net", apiKey, ["domain.errors.format"]],
  [".software.net", apiKey, ["domain.errors.format"]],
  ["demo..net", apiKey, ["domain.errors.format"]],
  ["démo.software.net", apiKey, ["domain.errors.format"]],
  ["demo.software.net/x", apiKey, ["domain.errors.format"]],
  ["demo.software.net", `${apiKey}0`, ["apiKey.errors.format"]],
])("domain %j with key %j", (domain, key, errors) => {
  const { error } = luccaSchema(t).safeParse({ domain, apiKey: key });
  expect(error?.issues.map(({ message }) => message) ?? []).toEqual(errors);
});

test.each([
  ["https://crm.example", []],
  ["", ["rootUrl.errors.required"]],
  ["crm", ["rootUrl.errors.format"]],
  ["javascript:alert(1)", ["rootUrl.errors.format"]],
  [`https://crm.example/${"a".repeat(255)}`, ["rootUrl.errors.max"]],
])("root address %j", (rootUrl, errors) => {
  const others = { clientId: "a", clientSecret: "b", login: "c", password: "d" };
  const { error } = salesforceSchema(t).safeParse({ rootUrl, ...others });
  expect(error?.issues.map(({ message }) => message) ?? []).toEqual(errors);
});
