import * as z from "zod/mini";
import { ApiError } from "../errors";
import { readPersonalData, type PersonalData } from "../people/personalData";
import type { CompanyRecord } from "../people/records";
import { fold } from "../query/text";
import { readCountry, readNationality } from "./places";
import { readDay } from "./readDay";
import type { FieldValue } from "./recap";

export interface ImportField {
  /** What a wrong cell is called. */
  code: string;
  /** Names the field in the recap. */
  name: string;
  /** Undefined for a text that the field can't hold. */
  read: (text: string, now: Date) => FieldValue | undefined;
}

const asIs = (text: string) => text;

/** The rules of the forms hold for files too. */
const personal =
  (name: keyof PersonalData) =>
  (text: string | undefined, now: Date): FieldValue | undefined => {
    if (text === undefined) return undefined;
    try {
      return readPersonalData({ [name]: text }, false, now)[name];
    } catch (error) {
      if (error instanceof ApiError) return undefined;
      throw error;
    }
  };

const birthdate = personal("birthdate");
const phone = personal("phone");
const email = z.email().check(z.maxLength(320));

/** A number cell has lost its leading zero. */
const withZero = (text: string) => text.replace(/^(?=[1-9]\d{8}$)/, "0");

const roles: Record<string, string> = {
  ...Object.fromEntries(
    ["admin", "administrateur", "administratrice", "administrator"].map((name) => [name, "ADMIN"]),
  ),
  ...Object.fromEntries(
    `member membre user utilisateur utilisatrice employee employe salarie salariee`
      .split(" ")
      .map((name) => [name, "MEMBER"]),
  ),
};

const baseFields: Record<string, [code: string, read: ImportField["read"]]> = {
  email: ["INVALID_EMAIL", (text) => (email.safeParse(text).success ? text : undefined)],
  firstName: ["UNKNOWN", asIs],
  lastName: ["UNKNOWN", asIs],
  contactEmail: ["INVALID_EMAIL", personal("contactEmail")],
  birthdate: ["INVALID_DATE", (text, now) => birthdate(readDay(text), now)],
  nationality: ["INVALID_NATIONALITY", readNationality],
  phone: ["INVALID_PHONE", (text, now) => phone(withZero(text), now)],
  companyMembership_role: ["UNKNOWN", (text) => roles[fold(text)]],
  companyMembership_joinedAt: ["INVALID_DATE", readDay],
  companyMembership_leftAt: ["INVALID_DATE", readDay],
  companyMembership_worksite: ["UNKNOWN", asIs],
  companyMembership_jobTitle: ["UNKNOWN", asIs],
  companyMembership_contract: ["UNKNOWN", asIs],
};
for (const address of ["billingAddress", "shippingAddress"]) {
  for (const part of ["address1", "zip", "city"])
    baseFields[`${address}_${part}`] = ["INVALID_ADDRESS", asIs];
  baseFields[`${address}_country`] = ["INVALID_COUNTRY", readCountry];
}

const readInteger = (text: string) => {
  const number = Number(text.replace(",", "."));
  return Number.isSafeInteger(number) ? number : undefined;
};

/** What a file may say of a company's people: the fields of everybody, then the company's own. */
export const importFieldsOf = ({ customFields }: CompanyRecord): Map<string, ImportField> =>
  new Map([
    ...Object.entries(baseFields).map(
      ([key, [code, read]]) => [key, { code, name: key, read }] as const,
    ),
    ...customFields.map(
      ({ key, label, type }) =>
        [
          key,
          type === "INTEGER"
            ? { code: "INVALID_INTEGER", name: label, read: readInteger }
            : { code: "UNKNOWN", name: label, read: asIs },
        ] as const,
    ),
  ]);
