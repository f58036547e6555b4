/*
 * Builds the attributes that segments can ask about, each pairing a definition to show with a
 * function that reads the value from a person. The fixed attributes come first, followed by one
 * for each custom field of the company. The field name in a definition is what criteria use to
 * find the reader. Values are looked up only when a reader is called, and households are indexed
 * once per list, so a list should serve one computation and not be kept.
 */
import type { CompanyCustomFieldType } from "../../../core/graphql/types.generated";
import type { Context } from "../../context";
import type { Database } from "../../database";
import type { BeneficiaryRecord } from "../../family/records";
import type { UserRecord } from "../../people/records";

type Language = Context["language"];

interface Definition {
  __typename: `CriteriaDefinition${"Enum" | "DynamicSelect" | "RangeDate" | "RangeInt" | "RangeDuration" | "Children" | "Partner"}`;
  field: string;
  label: string;
  type: string;
  fieldType?: string;
  source?: string;
  options?: { value: string; label: string }[];
  min?: null;
  max?: null;
}

/** What a segment can ask of a person: its definition for administrators, and the person's value. */
export interface Attribute {
  /**
   * The id joins the company's id and the field, so the same field has a different id in each
   * company.
   */
  definition: Definition & { id: string };
  read: (user: UserRecord) => unknown;
}

const range = { min: null, max: null };
const texts = {
  __typename: "CriteriaDefinitionDynamicSelect",
  type: "DYNAMIC_SELECT",
  fieldType: "STRING",
} as const;
/**
 * Each pair holds the French and then the English label; the options below take them by position.
 */
const roles = { MEMBER: ["Salarié", "Employee"], ADMIN: ["Administrateur", "Administrator"] };

/**
 * Counts completed months in UTC. From 2024-01-31 to 2024-03-15 the calendar months differ by 2,
 * but day 15 comes before day 31, so the result is 1. A start in the future gives a negative
 * number or zero.
 */
const monthsBetween = (start: string, now: Date) => {
  const from = new Date(start);
  const months =
    (now.getUTCFullYear() - from.getUTCFullYear()) * 12 + now.getUTCMonth() - from.getUTCMonth();
  return now.getUTCDate() < from.getUTCDate() ? months - 1 : months;
};

/** Reads households without going through all of them for each person. */
const householdsOf = (db: Database) => {
  // Stays undefined until somebody's household is first read, so lists that only need definitions
  // never go through the beneficiaries. Changes made after that first read are not seen.
  let byUser: Map<string, BeneficiaryRecord[]> | undefined;
  const sort = () => {
    const found = new Map<string, BeneficiaryRecord[]>();
    // Only accepted beneficiaries count as household, as they do in the test for audiences.
    for (const one of db.beneficiaries.where(({ status }) => status === "ACCEPTED"))
      found.set(one.userId, [...(found.get(one.userId) ?? []), one]);
    return found;
  };
  // The readers for children and partners share the one index. A person without a household gets
  // an empty array, never undefined, and the criteria rely on that when they count.
  return (relationship: BeneficiaryRecord["relationship"]) => (user: UserRecord) => {
    byUser ??= sort();
    return (byUser.get(user.id) ?? []).filter((one) => one.relationship === relationship);
  };
};

/**
 * The prefix keeps a custom field apart from a fixed one: a key "role" becomes
 * "customFields.role". Integers are offered as a range, and every other type as a choice of texts.
 */
const customDefinition = (key: string, label: string, type: CompanyCustomFieldType): Definition => {
  const named = { field: `customFields.${key}`, label };
  return type === "INTEGER"
    ? { __typename: "CriteriaDefinitionRangeInt", type: "RANGE_INT", ...named, ...range }
    : { ...texts, ...named, source: "CUSTOM_FIELD" };
};

/** The attributes by which a company can choose people, in the order in which they are offered. */
export const attributesOf = (
  { db, now }: Pick<Context, "db" | "now">,
  companyId: string,
  language: Language = "fr",
): Attribute[] => {
  // Any language but French gets the English label.
  const inWords = (french: string, english: string) => (language === "fr" ? french : english);
  const membership = (user: UserRecord) => db.memberships.get(user.membershipId);
  const household = householdsOf(db);

  const general: [Definition, Attribute["read"]][] = [
    [
      { ...texts, field: "worksite", label: inWords("Site", "Worksite"), source: "MEMBERSHIP" },
      (user) => membership(user)?.worksite,
    ],
    [
      { ...texts, field: "jobTitle", label: inWords("Poste", "Job title"), source: "MEMBERSHIP" },
      (user) => membership(user)?.jobTitle,
    ],
    [
      { ...texts, field: "contract", label: inWords("Contrat", "Contract"), source: "MEMBERSHIP" },
      (user) => membership(user)?.contract,
    ],
    [
      {
        __typename: "CriteriaDefinitionEnum",
        type: "ENUM",
        field: "role",
        label: inWords("Rôle", "Role"),
        options: Object.entries(roles).map(([value, [french = "", english = ""]]) => ({
          value,
          label: inWords(french, english),
        })),
      },
      (user) => membership(user)?.role,
    ],
    [
      {
        __typename: "CriteriaDefinitionRangeDate",
        type: "RANGE_DATE",
        field: "joinedAt",
        label: inWords("Date d’arrivée", "Arrival date"),
        ...range,
      },
      (user) => membership(user)?.joinedAt,
    ],
    [
      {
        __typename: "CriteriaDefinitionRangeDuration",
        type: "RANGE_DURATION",
        field: "seniority",
        label: inWords("Ancienneté", "Seniority"),
      },
      (user) => {
        // A missing date is passed on as it is, so that criteria see a missing value and not a
        // seniority of 0 months.
        const joinedAt = membership(user)?.joinedAt;
        return joinedAt && monthsBetween(joinedAt, now());
      },
    ],
    [
      {
        __typename: "CriteriaDefinitionChildren",
        type: "CHILDREN",
        field: "children",
        label: inWords("Enfants", "Children"),
        fieldType: "BENEFICIARY",
      },
      household("CHILD"),
    ],
    [
      {
        __typename: "CriteriaDefinitionPartner",
        type: "PARTNER",
        field: "partner",
        label: inWords("Conjoint", "Partner"),
        fieldType: "BENEFICIARY",
      },
      household("PARTNER"),
    ],
  ];
  // A company that is not found simply adds no custom fields. The key must be the one in the
  // definition, because the value is read from the membership under it.
  const custom = (db.companies.get(companyId)?.customFields ?? []).map(
    ({ key, label, type }): [Definition, Attribute["read"]] => [
      customDefinition(key, label, type),
      (user) => membership(user)?.customFields[key],
    ],
  );
  return [...general, ...custom].map(([definition, read]) => ({
    definition: { ...definition, id: `${companyId}-${definition.field}` },
    read,
  }));
};
