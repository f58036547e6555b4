/*
 * Gives one user two children and two papers with fixed ids and contents, dated back from `now`.
 * Each scan is stored first, because the record that follows holds its file id. The company's
 * kinds of paper must already be in the database.
 */
import type { Database } from "../database";
import type { Uploads } from "../files/uploads";
import type { UserRecord } from "../people/records";
import type { BeneficiaryRecord, ProofFileRecord } from "./records";
import { keepScan } from "./scan";
import { dayAgo, person } from "./seedPerson";

const hour = 60 * 60 * 1000;

/** The household and papers that the demo account's notifications speak of. */
export const seedDemoHousehold = (
  db: Database,
  user: UserRecord,
  now: Date,
  uploads: Uploads,
): void => {
  const hoursAgo = (hours: number) => new Date(now.getTime() - hours * hour).toISOString();
  const scan = (
    name: string,
    type: "BENEFICIARY_PROOF" | "PROOF_FILE",
    createdAt: string,
    lines: string[],
  ) => {
    // "Bulletin de paie" becomes "scan-bulletin-de-paie". Accents stay, and two scans of the same
    // name would get the same id, so names must differ.
    const id = `scan-${name.toLowerCase().replaceAll(" ", "-")}`;
    return keepScan(uploads, user, { id, name, type, createdAt, lines });
  };

  // `age` is in days: Léa's 8 * 365 + 40 makes 2960. `changes` is spread last, so Tom's REJECTED
  // wins over the accepted status that `person` fills in.
  const child = (
    id: string,
    firstName: string,
    age: number,
    updatedAt: string,
    changes: Partial<BeneficiaryRecord> = {},
  ) => {
    const birthDate = dayAgo(now, age);
    const lines = [`${firstName} ${user.lastName}`, `Date de naissance : ${birthDate}`];
    const proof = scan(`Acte de naissance ${firstName}`, "BENEFICIARY_PROOF", updatedAt, lines);
    const family = { firstName, birthDate, relationship: "CHILD" as const, proofIds: [proof] };
    db.beneficiaries.insert(person(user, id, { ...family, updatedAt, ...changes }));
  };
  child("beneficiary-lea", "Léa", 8 * 365 + 40, hoursAgo(26));
  child("beneficiary-tom", "Tom", 5 * 365 + 120, hoursAgo(266), {
    status: "REJECTED",
    rejectedType: "UNREADABLE_DOCUMENT",
  });

  // Unlike in `child`, `age` is in hours here: 24 * 120 is 120 days.
  const paper = (kind: string, name: string, changes: Partial<ProofFileRecord>, age: number) => {
    // Every company has its own row for a kind, so the name alone could find another company's.
    const config = db.proofFileConfigs.find(
      (one) => one.name === kind && one.companyId === user.companyId,
    );
    if (!config) throw new Error(`no kind of paper ${kind}`);
    const createdAt = hoursAgo(age);
    const lines = [`${user.firstName} ${user.lastName}`];
    db.proofFiles.insert({
      __typename: "ProofFile",
      id: `proof-${kind}`,
      companyId: user.companyId,
      userId: user.id,
      configId: config.id,
      beneficiaryId: null,
      reviewerId: null,
      name,
      status: "APPROVED",
      createdAt,
      updatedAt: createdAt,
      replacedAt: null,
      metadata: null,
      fileIds: [scan(name, "PROOF_FILE", createdAt, lines)],
      ...changes,
    });
  };
  // The quotient is written out, not computed: 38400 / 3 = 12800. Change the three together.
  paper(
    "taxInvoice",
    "Avis d’imposition",
    { metadata: { referenceTaxIncome: 38_400, sharesNumber: 3, familyQuotient: 12_800 } },
    24 * 120,
  );
  paper(
    "salary",
    "Bulletin de paie",
    { status: "REJECTED", metadata: { salaryBand: "20 000 à 30 000 €", rejectReason: "EXPIRED" } },
    24 * 12,
  );
};
