import i18next, { type TFunction } from "i18next";
import * as z from "zod/mini";
import { formatIsoDate, isValidDate, toDate } from "../../../core/dates/dates";
import { computeFields, isComputedField } from "../../../core/values/computedFields";
import type { UploadItem } from "../../../ui/uploads/useUploadList";
import type { CompanyUserProofFragment, UserProofFragment } from "./ProofFiles.generated";

type ProofField = CompanyUserProofFragment["fields"][number];
type FieldValues = Record<string, unknown>;

/** One form for all kinds of proof: what was typed for one stays while another is chosen. */
export interface ProofFormValues {
  /** Id of the kind. */
  type: string;
  name: string;
  proofIds: UploadItem[];
  beneficiaryId: string;
  /** The values of each kind's own fields, by its id. */
  [kindId: string]: unknown;
}

export const mostProofFiles = 5;

const isDay = (value: unknown) =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d$/.test(value) && isValidDate(value);

/** Computed fields fill themselves, and a choice among nothing is never shown. */
const isFilledIn = ({ type, values }: ProofField): boolean =>
  !isComputedField(type) && !(type === "ENUM" && !values);

const isEmpty = (value: unknown) => value === null || value === undefined;

const isFine = ({ type, values }: ProofField, value: unknown) => {
  if (type === "NUMBER" || type === "CURRENCY") return Number.isFinite(value);
  if (type === "DATE") return isDay(value);
  if (type === "ENUM") return (values ?? []).some((choice) => choice.value === value);
  return true;
};

/** An untouched field is an empty text, which is no value, and neither are blanks. */
const readValue = (value: unknown) => (typeof value === "string" && !value.trim() ? null : value);

const valuesOf = (values: ProofFormValues, kindId: string): FieldValues =>
  Object(values[kindId] ?? {});

export const userProofFormSchema = (
  kinds: readonly CompanyUserProofFragment[],
  t: TFunction<"account">,
) => {
  const required = t("forms.required");
  const files = z.custom<UploadItem[]>(Array.isArray).check(
    z.refine((items) => items.length > 0, required),
    z.refine((items) => items.length <= mostProofFiles, t("forms.maxFiles")),
  );
  return z
    .looseObject({
      type: z.string().check(z.refine((id) => kinds.some((kind) => kind.id === id), required)),
      name: z.string(),
      proofIds: files,
      beneficiaryId: z.string(),
    })
    .check(({ value, issues }) => {
      // Only the chosen kind counts: nobody sees what is wrong in the others.
      const kind = kinds.find(({ id }) => id === value.type);
      if (!kind) return;
      const refuse = (path: string[], input: unknown, message = required) =>
        issues.push({ code: "custom", path, message, input });
      if (kind.name === "schoolCertificate" && !value.beneficiaryId)
        refuse(["beneficiaryId"], value.beneficiaryId);
      const given = valuesOf(value, kind.id);
      for (const field of kind.fields.filter(isFilledIn)) {
        const held = readValue(given[field.name]);
        if (isEmpty(held) ? field.required : !isFine(field, held))
          refuse(
            [kind.id, field.name],
            held,
            field.type === "DATE" && !isEmpty(held) ? i18next.t("forms:errors.day") : required,
          );
      }
    });
};

/** A day is sent as its morning, so that it is the same day in the platform's other time zones. */
const morningOf = (day: string) => {
  const date = toDate(day);
  date.setHours(8, 0, 0, 0);
  return date;
};

/** What the API is sent of a valid form. */
export const toProofInput = (
  values: ProofFormValues,
  kinds: readonly CompanyUserProofFragment[],
) => {
  const kind = kinds.find(({ id }) => id === values.type);
  const fields = kind?.fields ?? [];
  const given = valuesOf(values, values.type);
  const own = fields.filter(isFilledIn).flatMap((field): [string, unknown][] => {
    const value = readValue(given[field.name]);
    if (isEmpty(value)) return [];
    return [
      [field.name, field.type === "DATE" && typeof value === "string" ? morningOf(value) : value],
    ];
  });
  return {
    name: values.name,
    companyConfigId: values.type,
    metadata: { ...Object.fromEntries(own), ...computeFields(fields, given) },
    fileIds: values.proofIds.map(({ id }) => id),
    beneficiaryId: (kind?.hasBeneficiary && values.beneficiaryId) || null,
  };
};

const emptyForm = (kinds: readonly CompanyUserProofFragment[]): ProofFormValues => ({
  ...Object.fromEntries(
    kinds.map(({ id, fields }) => [
      id,
      Object.fromEntries(
        fields
          .filter(isFilledIn)
          .map(({ name, type }) => [name, type === "NUMBER" || type === "CURRENCY" ? null : ""]),
      ),
    ]),
  ),
  type: "",
  name: "",
  proofIds: [],
  beneficiaryId: "",
});

/** What the form of a proof begins with; a kind that is gone leaves it empty. */
export const formatProofFileAsFormDefaultValues = (
  proof: UserProofFragment | undefined,
  kinds: readonly CompanyUserProofFragment[],
): ProofFormValues => {
  const empty = emptyForm(kinds);
  const kind = kinds.find(({ id }) => id === proof?.proofFileCompanyConfig.id);
  if (!proof || !kind) return empty;
  const stored: FieldValues = proof.metadata ?? {};
  const read = ({ name, type }: ProofField) =>
    type === "DATE" ? formatIsoDate(String(stored[name])) : stored[name];
  return {
    ...empty,
    [kind.id]: {
      ...valuesOf(empty, kind.id),
      ...Object.fromEntries(
        kind.fields
          .filter((field) => isFilledIn(field) && !isEmpty(stored[field.name]))
          .map((field) => [field.name, read(field)]),
      ),
    },
    type: kind.id,
    name: proof.name ?? "",
    beneficiaryId: proof.beneficiary?.id ?? "",
    proofIds: proof.files.map(({ id, mimetype, originalName, size, url }) => ({
      id,
      mimeType: mimetype,
      name: originalName ?? "",
      size,
      src: url,
      status: "SUCCESS",
    })),
  };
};
