/*
 * Checks the rules of the proof form without rendering it: which values the schema refuses, and
 * what `toProofInput` makes of accepted ones. Small builders make up two kinds of proof, "tax"
 * with a computed field and "schoolCertificate" with a date and a beneficiary, and the rows fill
 * them in.
 */
import i18next from "i18next";
import { beforeAll, expect, test } from "vitest";
import type { CompanyUserProofFragment } from "./ProofFiles.generated";
import {
  formatProofFileAsFormDefaultValues,
  toProofInput,
  userProofFormSchema,
  type ProofFormValues,
} from "./proofForm";

// Runs before the tests but after the tables below are built, so the `fill` calls in the rows
// happen before i18next is initialised.
beforeAll(() => i18next.init({ lng: "en" }));

/**
 * Required unless said otherwise, and without values, as an ENUM has to be given its own.
 */
const field = (
  name: string,
  type: CompanyUserProofFragment["fields"][number]["type"],
  required = true,
  values: string[] | null = null,
): CompanyUserProofFragment["fields"][number] => ({
  __typename: "ProofFileField",
  name,
  type,
  required,
  isCriteria: false,
  placeholder: null,
  values:
    values?.map((value) => ({ __typename: "ProofFileFieldValue", label: value, value })) ?? null,
});
/**
 * The id serves as the name too, and every kind but "tax" needs a beneficiary.
 */
const kind = (
  id: string,
  fields: CompanyUserProofFragment["fields"],
): CompanyUserProofFragment => ({
  __typename: "ProofFileCompanyConfig",
  id,
  name: id,
  type: null,
  hasBeneficiary: id !== "tax",
  fields,
});
/**
 * Two required fields here must never be reported as missing: `quotient`, which is computed from
 * `income` and `shares`, and `gone`, an ENUM without values that the form doesn't show.
 */
const kinds = [
  kind("tax", [
    field("income", "NUMBER"),
    field("shares", "NUMBER", false),
    field("quotient", "DIVIDE", true, ["income", "shares"]),
    field("comment", "TEXT"),
  ]),
  kind("schoolCertificate", [field("issued", "DATE"), field("gone", "ENUM")]),
];
const scan = { id: "f", src: "", mimeType: "", name: "", size: 1, status: "SUCCESS" as const };
/**
 * Starts from the defaults of a new proof, adds one uploaded file and puts the values under their
 * kind. `more` is spread last, so a row can override any of it, such as the files.
 */
const fill = (type: string, values: object, more: Partial<ProofFormValues> = {}) => ({
  ...formatProofFileAsFormDefaultValues(undefined, kinds),
  type,
  proofIds: [scan],
  [type]: values,
  ...more,
});
/**
 * Gives each issue as its path and message key, like "tax.income forms.required", or an empty list
 * if the values pass.
 */
const wrongFields = (values: ProofFormValues) =>
  userProofFormSchema(kinds, ((key: string) => key) as never)
    .safeParse(values)
    .error?.issues.map(({ path, message }) => `${path.join(".")} ${message}`) ?? [];

// The full list of issues is compared, so a row also proves that nothing else is refused. Without
// a kind, for instance, just the kind is asked for and no field of any kind.
test.each<[what: string, values: ProofFormValues, wrong: string[]]>([
  ["complete", fill("tax", { income: 1200, shares: null, comment: "x" }), []],
  ["without its income", fill("tax", { comment: "x" }), ["tax.income forms.required"]],
  [
    "with blanks for a text",
    fill("tax", { income: 1, comment: " " }),
    ["tax.comment forms.required"],
  ],
  ["without a kind", fill("", {}), ["type forms.required"]],
  [
    "without files",
    fill("tax", { income: 1, comment: "x" }, { proofIds: [] }),
    ["proofIds forms.required"],
  ],
  [
    "with six files",
    fill("tax", { income: 1, comment: "x" }, { proofIds: Array.from({ length: 6 }, () => scan) }),
    ["proofIds forms.maxFiles"],
  ],
  [
    "about no child, of half a date",
    fill("schoolCertificate", { issued: "14/03" }),
    ["beneficiaryId forms.required", "schoolCertificate.issued errors.day"],
  ],
  [
    "about a child",
    fill("schoolCertificate", { issued: "2026-03-14" }, { beneficiaryId: "b" }),
    [],
  ],
])("a proof %s", (_what, values, wrong) => expect(wrongFields(values)).toEqual(wrong));

// 1200 / 3 is 400. Zero shares give 0 instead of the Infinity of a plain division, and a missing
// number gives no quotient.
test.each([
  [3, 400],
  [0, 0],
  [null, undefined],
])("1200 by %s shares is a quotient of %s", (shares, quotient) => {
  // `toProofInput` is called without the schema, so the missing comment doesn't matter here.
  const { metadata } = toProofInput(fill("tax", { income: 1200, shares }), kinds);
  expect(metadata.quotient).toBe(quotient);
});

test("a day is sent as its morning; what was typed for another kind isn't sent", () => {
  // The income sits under "tax" while the chosen kind is "schoolCertificate", as after a switch of
  // kind.
  const values = fill("schoolCertificate", { issued: "2026-03-14" }, { tax: { income: 5 } });
  // The day becomes 8 o'clock local time; month 2 is March. `toEqual` ignores properties that are
  // undefined, so `gone` may be present without a value.
  expect(toProofInput(values, kinds).metadata).toEqual({ issued: new Date(2026, 2, 14, 8) });
});
