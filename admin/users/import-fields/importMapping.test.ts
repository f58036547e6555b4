/*
 * Checks the mapping of file columns to user fields as pure data: first how the starting lines
 * come out of a saved mapping and the titles of a file, then how a draft survives a step back, and
 * last how lines are removed, exchanged, added and validated. Results of one helper are often fed
 * into the next, so a change in how an order or a null is stored shows up in several tests.
 */
import { expect, test } from "vitest";
import { importFieldsMappingSchema } from "./importFieldsMappingSchema";
import {
  addLine,
  exchangeField,
  fieldsWithLine,
  firstDraft,
  firstLines,
  leaveOut,
  linesToFill,
  removeLine,
  toImportMapping,
  type MappingDraft,
} from "./importMapping";
import type { UserImportKind } from "./userImportKind";

const baseFields = [
  { key: "email", label: "E-mail", required: true, order: 0 },
  { key: "firstName", label: "First name", required: true, order: 1 },
  { key: "phone", label: "Phone", required: false },
];
const customFields = [{ key: "matricule", label: "N° matricule" }];
/**
 * The samples are empty, so a field with a rule on its content, such as email, gets a column here
 * only when the title alone scores 1.
 */
const headers = (...labels: string[]) =>
  labels.map((label) => ({ label, value: label.toLowerCase(), sampleValues: [] }));

test("the lines are those of last time, or what the titles say once a column is missing", () => {
  const saved = {
    email: { value: "login", order: 1 },
    firstName: { value: "who", order: 0 },
    phone: { value: null, order: null },
    matricule: { value: "id", order: 2 },
    idColumn: "gone",
    uidField: { value: "gone", order: null },
  };
  // The saved idColumn is a plain string and uidField is skipped by name, so their "gone" doesn't
  // make the file count as an unknown one.
  const start = (...labels: string[]) =>
    firstLines({ baseFields, customFields, saved, inputHeaders: headers(...labels) });
  // Every saved column is there, so the saved orders 0, 1 and 2 decide. Telephone stays unused:
  // the order null of phone says that its line was taken out.
  expect(fieldsWithLine(start("Login", "Who", "ID", "Telephone"))).toEqual([
    "firstName",
    "email",
    "matricule",
  ]);
  // None of the saved columns is left, so each matched line gets order 0, and the stable sort then
  // leaves them in the order of the fields. The matricule lost its column without being taken out,
  // so it has no order: null, and a later file may bring it back.
  expect(start("Prenom", "Mail", "Telephone")).toEqual({
    email: { value: "mail", order: 0 },
    firstName: { value: "prenom", order: 0 },
    phone: { value: null, order: null },
    matricule: { value: null },
  });
  // With nothing saved the file counts as known, so firstName, which is required and unmatched,
  // keeps an empty line at its own place, 1.
  const first = firstLines({
    baseFields,
    customFields,
    saved: null,
    inputHeaders: headers("Mail"),
  });
  expect(first).toMatchObject({ email: { value: "mail" }, firstName: { value: "", order: 1 } });
});

test("what a fuller file adds gets its line, and so does a company's new field", () => {
  const saved = { email: { value: "mail", order: 0 }, firstName: { value: "prenom", order: 1 } };
  const start = (known: Record<string, unknown>) =>
    firstLines({
      baseFields,
      customFields: [{ key: "service", label: "Service" }],
      saved: known,
      inputHeaders: headers("Mail", "Prenom", "Telephone", "Service"),
    });
  // New lines go below the saved ones: phone gets order 2, the number of lines so far, and service
  // then gets 3.
  expect(fieldsWithLine(start(saved))).toEqual(["email", "firstName", "phone", "service"]);
  const chosen = { ...saved, phone: { value: "service", order: 2 } };
  // Phone already holds the service column, so the field of that name gets no line, though its
  // title fits exactly.
  expect(fieldsWithLine(start(chosen))).toEqual(["email", "firstName", "phone"]);
});

test("whoever goes back to the file finds what they chose, and not what they took out", () => {
  // Nothing is required here, as a required field would get an empty line back even without a
  // column.
  const input = {
    baseFields: baseFields.map((field) => ({ ...field, required: false })),
    customFields,
    saved: null,
    inputHeaders: headers("Mail", "Prenom", "Telephone", "Badge"),
  };
  const first = firstDraft(input, undefined);
  expect(fieldsWithLine(first.lines)).toEqual(["email", "firstName", "phone"]);
  const chosen = { lines: leaveOut(first.lines, "phone"), idField: "email", idColumn: "mail" };
  // The order null that leaveOut puts on phone is what keeps Telephone from being matched again.
  expect(firstDraft(input, chosen)).toEqual(chosen);
  const other = firstDraft({ ...input, inputHeaders: headers("E-mail", "Telephone") }, chosen);
  expect(other.idColumn).toBeUndefined();
  // Email is matched to the new column, but it is still the idField, so linesToFill takes its line
  // away. Phone stays out as before.
  expect(fieldsWithLine(linesToFill(other))).toEqual([]);
});

test("a field has no line while people are found by it, and its own again after that", () => {
  const lines = { email: { value: "mail", order: 0 }, firstName: { value: "who", order: 1 } };
  // Without the email line, firstName moves up from 1 to 0.
  expect(toImportMapping({ lines, idField: "email", idColumn: "mail" })).toMatchObject({
    email: { value: null },
    firstName: { value: "who", order: 0 },
  });
  // No line is called "id", so nothing is removed. The draft itself never lost the email line,
  // which is why it is back.
  expect(toImportMapping({ lines, idField: "id", idColumn: "id" })).toMatchObject(lines);
});

test("lines close up when one goes; a field is exchanged with its column; new ones come last", () => {
  const lines = {
    email: { value: "a", order: 0 },
    firstName: { value: "b", order: 1 },
    phone: { value: "c", order: 2 },
    matricule: { value: null },
  };
  const without = removeLine(lines, "firstName");
  expect(without).toMatchObject({ firstName: { value: null }, phone: { order: 1 } });
  expect(exchangeField(lines, "phone", "matricule")).toMatchObject({
    phone: { value: null },
    matricule: { value: "c", order: 2 },
  });
  // The field that people are found by is passed over. Email and phone have lines, so the new one
  // gets order 2.
  expect(addLine(without, "firstName")).toMatchObject({ matricule: { value: "", order: 2 } });
  // The first two calls use up firstName and matricule; a third finds no field left and returns
  // the lines as they are.
  expect(addLine(addLine(addLine(without)))).toEqual(addLine(addLine(without)));
});

/**
 * The default "-" makes it visible in a message that the schema passed no label.
 */
const texts = { required: (label = "-") => `required ${label}`, alreadyUsed: "used" };
/**
 * Gives undefined instead of an empty list when the draft is valid, since there is no error to
 * read issues from.
 */
const errorsOf = (kind: UserImportKind, draft: MappingDraft) =>
  importFieldsMappingSchema(kind, kind === "add" ? baseFields : [], texts)
    .safeParse(draft)
    .error?.issues.map(({ path, message }) => [path[0], message]);

test("each field has a column of its own, and people an identifier", () => {
  const line = (value: string) => ({ value, order: 0 });
  const lines = { email: line("a"), firstName: line(""), phone: line(""), matricule: line("a") };
  expect(errorsOf("add", { lines })).toEqual([
    ["email", "used"],
    ["firstName", "required First name"],
    ["phone", "required -"],
    ["matricule", "used"],
  ]);
  expect(errorsOf("deactivate", { lines: {} })).toEqual([
    ["idField", "required -"],
    ["idColumn", "required -"],
  ]);
  const identified = { idField: "email", idColumn: "a" };
  expect(errorsOf("update", { lines: { phone: line("b") }, ...identified })).toBeUndefined();
  // The column that identifies people counts as used too: the clash is reported on the line and on
  // uidField.
  expect(errorsOf("update", { lines: { phone: line("a") }, ...identified })).toEqual([
    ["phone", "used"],
    ["uidField", "used"],
  ]);
});
