/*
 * Fills the database with each company's kinds of paper, the households of its people and the
 * papers they handed in. Kinds come first because papers point at them by id, and documents come
 * last because that step looks through all pending rows. One random generator runs through all
 * companies and users, so each draw depends on those before it: adding, dropping or reordering a
 * draw changes the data of everyone who follows.
 */
import { stableId } from "../catalog/stableId";
import type { Database } from "../database";
import type { Uploads } from "../files/uploads";
import { firstNames } from "../people/names";
import type { UserRecord } from "../people/records";
import { createRandom, type Random } from "../random";
import type { ProofFileConfigRecord, ProofFileRecord } from "./records";
import { keepScan } from "./scan";
import { seedDemoHousehold } from "./seedDemoHousehold";
import { dayAgo, person } from "./seedPerson";

const day = 24 * 60 * 60 * 1000;

type Field = ProofFileConfigRecord["fields"][number];

/**
 * A field is optional, no criterion and without values unless the options say otherwise.
 */
const field = (
  name: string,
  type: Field["type"],
  { required = false, isCriteria = false, values = null }: Partial<Field> = {},
): Field => ({ name, type, required, isCriteria, placeholder: null, values });

const salaryBands = [
  "Moins de 20 000 €",
  "20 000 à 30 000 €",
  "30 000 à 45 000 €",
  "45 000 € et plus",
];

/**
 * The order counts: `seedPapers` takes the tax notice from the first place and the salary from the
 * third. The values of the DIVIDE field name two other fields of the same kind, the dividend
 * before the divisor.
 */
const kinds: Pick<ProofFileConfigRecord, "fields" | "hasBeneficiary" | "name">[] = [
  {
    name: "taxInvoice",
    hasBeneficiary: false,
    fields: [
      field("referenceTaxIncome", "NUMBER", { required: true }),
      field("sharesNumber", "NUMBER", { required: true }),
      field("familyQuotient", "DIVIDE", {
        isCriteria: true,
        values: [
          { label: null, value: "referenceTaxIncome" },
          { label: null, value: "sharesNumber" },
        ],
      }),
      field("comment", "TEXT_AREA"),
    ],
  },
  {
    name: "schoolCertificate",
    hasBeneficiary: true,
    fields: [field("issueDate", "DATE", { required: true, isCriteria: true })],
  },
  {
    name: "salary",
    hasBeneficiary: false,
    fields: [
      field("salaryBand", "ENUM", {
        required: true,
        isCriteria: true,
        values: salaryBands.map((label) => ({ label, value: label })),
      }),
    ],
  },
  { name: "other", hasBeneficiary: true, fields: [field("comment", "TEXT_AREA")] },
];

/**
 * Returns the rows in the order of `kinds`. The id joins company and kind, so companies don't
 * share a row, but the spread is shallow: each draft points at the same `fields` array.
 */
const seedConfigs = (db: Database, companyId: string, createdAt: string) =>
  kinds.map((kind) =>
    db.proofFileConfigs.insert({
      __typename: "ProofFileCompanyConfig",
      id: stableId(`proof kind ${companyId} ${kind.name}`),
      companyId,
      type: null,
      createdAt,
      updatedAt: createdAt,
      ...kind,
    }),
  );

/** What waits for a decision comes with its document. */
const seedDocuments = (db: Database, uploads: Uploads) => {
  // The scan is dated by the beneficiary's last update. Rows that already have a proof keep it,
  // and those whose user is unknown are passed over.
  for (const beneficiary of db.beneficiaries.where(({ status }) => status === "PENDING")) {
    const user = db.users.get(beneficiary.userId);
    const { id, firstName, lastName, birthDate, relationship, updatedAt: createdAt } = beneficiary;
    // Whoever isn't a child gets the certificate of partnership.
    const name = relationship === "CHILD" ? "Acte de naissance" : "Certificat de PACS";
    const lines = [`${firstName} ${lastName}`, `Date de naissance : ${birthDate}`];
    if (user && !beneficiary.proofIds.length)
      beneficiary.proofIds = [
        keepScan(uploads, user, {
          id: `scan-${id}`,
          name: `${name} ${firstName}`,
          type: "BENEFICIARY_PROOF",
          createdAt,
          lines,
        }),
      ];
  }
  for (const paper of db.proofFiles.where(({ status }) => status === "PENDING")) {
    const user = db.users.get(paper.userId);
    const { id, name, createdAt } = paper;
    const lines = [`${user?.firstName} ${user?.lastName}`];
    // A paper's name may be missing, and the scan needs it for its title and file name.
    if (user && name && !paper.fileIds.length)
      paper.fileIds = [
        keepScan(uploads, user, { id: `scan-${id}`, name, type: "PROOF_FILE", createdAt, lines }),
      ];
  }
};

/** The households of colleagues, on which audiences and allowances depend. */
const seedHousehold = (
  db: Database,
  user: UserRecord,
  now: Date,
  { next, between, pick }: Random,
) => {
  // A function, so that partner and children each draw their own status, about 94 in 100 accepted.
  // It runs after the draws written above it in each object.
  const status = () => (next() < 0.94 ? "ACCEPTED" : "PENDING");
  if (next() < 0.45)
    db.beneficiaries.insert(
      person(user, `beneficiary-${user.id}-partner`, {
        firstName: pick(firstNames),
        birthDate: dayAgo(now, between(22 * 365, 60 * 365)),
        unionDate: dayAgo(now, between(100, 7000)),
        relationship: "PARTNER",
        status: status(),
      }),
    );
  // The second draw happens only when the first falls below 0.5. With 0 children the loop doesn't
  // run; otherwise the ids count from child-1.
  const children = next() < 0.5 ? between(1, 3) : 0;
  for (let i = 1; i <= children; i += 1)
    db.beneficiaries.insert(
      person(user, `beneficiary-${user.id}-child-${i}`, {
        firstName: pick(firstNames),
        birthDate: dayAgo(now, between(200, 20 * 365)),
        relationship: "CHILD",
        status: status(),
      }),
    );
};

/** Tax notices and pay slips: about half of the people have given one. */
const seedPapers = (
  db: Database,
  user: UserRecord,
  configs: ProofFileConfigRecord[],
  now: Date,
  { next, between }: Random,
) => {
  const paper = (
    config: ProofFileConfigRecord | undefined,
    name: string,
    metadata: ProofFileRecord["metadata"],
  ) => {
    // Leaves before any draw when the company lacks this kind.
    if (!config) return;
    const createdAt = new Date(now.getTime() - between(2, 300) * day).toISOString();
    // The id joins person and kind, so there is one paper of a kind for each person. `fileIds`
    // starts empty: `seedDocuments` fills it for pending papers, while approved ones stay without
    // a file.
    db.proofFiles.insert({
      __typename: "ProofFile",
      id: stableId(`proof ${user.id} ${config.name}`),
      companyId: user.companyId,
      userId: user.id,
      configId: config.id,
      beneficiaryId: null,
      reviewerId: null,
      name,
      status: next() < 0.9 ? "APPROVED" : "PENDING",
      createdAt,
      updatedAt: createdAt,
      replacedAt: null,
      metadata,
      fileIds: [],
    });
  };
  const [tax, , salary] = configs;
  if (next() < 0.5) {
    // Shares come in halves. Draws of 30 and 5 give an income of 30000, 2.5 shares and a quotient
    // of 12000.
    const referenceTaxIncome = between(14, 80) * 1000;
    const sharesNumber = between(2, 8) / 2;
    const familyQuotient = referenceTaxIncome / sharesNumber;
    paper(tax, "Avis d’imposition", { referenceTaxIncome, sharesNumber, familyQuotient });
  }
  // Drawn apart from the tax notice, so a person may have both papers, one, or, in about 3 of 10
  // cases, neither.
  if (next() < 0.4) paper(salary, "Bulletin de paie", { salaryBand: salaryBands[between(0, 3)] });
};

export const seedFamily = (db: Database, now: Date, uploads: Uploads): void => {
  const random = createRandom(6151);
  for (const company of db.companies.all()) {
    const configs = seedConfigs(db, company.id, company.createdAt);
    for (const user of db.users.where(({ companyId }) => companyId === company.id)) {
      // The demo employee gets a fixed household, other demo accounts get nothing here, and
      // everybody else gets a random one.
      if (user.email === "employee@demo.example") seedDemoHousehold(db, user, now, uploads);
      else if (!user.email.endsWith("@demo.example")) {
        seedHousehold(db, user, now, random);
        seedPapers(db, user, configs, now, random);
      }
    }
  }
  seedDocuments(db, uploads);
};
