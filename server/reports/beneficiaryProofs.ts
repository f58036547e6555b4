/*
 * Packs the proofs of a company's accepted household members into a zip, held in memory as nested
 * objects until the end.
 */
import { zipSync, type Zippable } from "fflate";
import type { Context } from "../context";
import { entryName, unusedName } from "../files/archiveNames";
import type { CompanyRecord } from "../people/records";
import { householdsOf } from "./beneficiaries";

/** A folder for each accepted beneficiary, with what was handed in for them. */
export const writeBeneficiaryProofs = (context: Context, company: CompanyRecord): Uint8Array => {
  const { db, uploads } = context;
  const folders: Zippable = {};
  const takenFolders = new Set<string>();
  for (const { user, beneficiary } of householdsOf(context, company)) {
    if (beneficiary.status !== "ACCEPTED") continue;
    const content: Zippable = {};
    // A set per folder, so two files called the same in one folder get different names while other
    // folders start afresh.
    const taken = new Set<string>();
    for (const id of beneficiary.proofIds) {
      const file = db.files.get(id);
      // Both the record and the bytes are needed; a proof lacking either is left out.
      const bytes = uploads.read(id);
      if (file && bytes) content[unusedName(taken, entryName(file.originalName))] = bytes;
    }
    const names = [user, beneficiary].map(({ firstName, lastName }) => `${lastName} ${firstName}`);
    folders[unusedName(takenFolders, entryName(names.join(" - ")))] = content;
  }
  return zipSync(folders, { level: 1 });
};
