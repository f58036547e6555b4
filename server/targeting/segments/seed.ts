/*
 * Fills the segment table of one company with a fixed list: everyone, a hand-picked group, and
 * segments defined by criteria. Each entry is inserted with shared defaults under its own
 * selection, and its members are computed straight away as of its creation date. The candidates
 * are read first, so the company's people must be in the database before this runs.
 */
import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import { demoCompanyId } from "../../people/companies";
import { candidatesOf, computeMembers } from "./members";
import type { SegmentSelection } from "./records";

const day = 24 * 60 * 60 * 1000;

const among = (field: string, ...value: string[]) => ({
  type: "string",
  field,
  operator: "EQUALS",
  value,
});
const least = (type: "children" | "duration", field: string, amount: number) => ({
  type,
  field,
  operator: "GREATER_THAN_OR_EQUAL",
  value: [amount],
});

const byCriteria: [name: string, ...criterias: object[]][] = [
  ["Équipes de Lyon", among("worksite", "Lyon Confluence", "Lyon Part-Dieu")],
  ["Parents", least("children", "children", 1)],
  ["Parents de Grenoble", least("children", "children", 1), among("worksite", "Grenoble")],
  ["Plus de cinq ans dans l’entreprise", least("duration", "seniority", 60)],
  ["Alternants et stagiaires", among("contract", "Alternance", "Stage")],
  ["En couple", { type: "partner", field: "partner", operator: "EQUALS", value: [1] }],
  ["Télétravailleurs", among("worksite", "Télétravail")],
  ["Ressources humaines", among("customFields.service", "Ressources humaines")],
  [
    "Trois jours de télétravail ou plus",
    {
      type: "number",
      field: "customFields.teleworkDays",
      operator: "GREATER_THAN_OR_EQUAL",
      value: [3],
    },
  ],
  ["Administrateurs", among("role", "ADMIN")],
];

/** The segments of the company where the demo accounts work. */
export const seedSegments = (db: Database, now: Date): void => {
  // The order of the candidates decides who is in the manual segment, which takes positions 20 to
  // 28: nine people at most, and none in a company with twenty or fewer.
  const people = candidatesOf({ db, now: () => now }, demoCompanyId).map(({ id }) => id);
  const selections: [string, Partial<SegmentSelection>][] = [
    ["Tous les bénéficiaires", { selectionType: "ALL" }],
    ["Comité des fêtes", { selectionType: "MANUAL", includedUserIds: people.slice(20, 29) }],
    ...byCriteria.map(([name, ...criterias]): [string, Partial<SegmentSelection>] => [
      name,
      { criteria: { type: "and", criterias } },
    ]),
  ];
  for (const [i, [name, selection]] of selections.entries()) {
    // Creation dates go back 17.3 days per entry from 12 days ago; the third entry, with i = 2, is
    // 46.6 days old.
    const createdOn = new Date(now.getTime() - (12 + i * 17.3) * day);
    const createdAt = createdOn.toISOString();
    // The selection is spread last so that it replaces the defaults. The id is made from the name,
    // so names must differ within the list.
    const segment = db.userSegments.insert({
      __typename: "UserSegment",
      id: stableId(`segment ${name}`),
      companyId: demoCompanyId,
      name,
      selectionType: "CRITERIA",
      criteria: null,
      includedUserIds: [],
      excludedUserIds: [],
      canAddUserAutomatically: true,
      canRemoveUserAutomatically: true,
      createdAt,
      updatedAt: createdAt,
      lastComputedAt: null,
      members: [],
      ...selection,
    });
    computeMembers({ db, now: () => createdOn }, segment);
  }
};
