/*
 * Ties the last part of an export's path to the writer that makes the file, and to the file's name
 * and type. Writers share one signature, so whoever runs an export need not know which kind it is.
 */
import type { Context } from "../context";
import type { CompanyRecord } from "../people/records";
import { writeBeneficiaries } from "./beneficiaries";
import { writeBeneficiaryProofs } from "./beneficiaryProofs";
import { writeLedger } from "./ledger";
import type { ExportPeriod } from "./period";
import { writeSubventions } from "./subventions";
import { writeTransactions } from "./transactions";
import { writeUsers } from "./users";

export interface ExportKind {
  /** The file's name; its company's follows. */
  name: string;
  /**
   * Has to match the bytes that write returns: a zip for the proofs, a spreadsheet for the others.
   */
  ending: "xlsx" | "zip";
  /**
   * Can't be derived from the key: gestion has EXPORT_GRAND_LIVRE.
   */
  fileType: string;
  /**
   * Some writers return bytes at once and others a promise, so await the result. The two for
   * beneficiaries take no period and ignore the one given.
   */
  write: (
    context: Context,
    company: CompanyRecord,
    period: ExportPeriod,
  ) => Uint8Array | Promise<Uint8Array>;
}

/** What administrators can have mailed, by the last part of its path. */
export const exportKinds: Record<string, ExportKind> = {
  users: { name: "Utilisateurs", ending: "xlsx", fileType: "EXPORT_USERS", write: writeUsers },
  beneficiaries: {
    name: "Ayants droit",
    ending: "xlsx",
    fileType: "EXPORT_BENEFICIARIES",
    write: writeBeneficiaries,
  },
  "beneficiaries-proofs": {
    name: "Justificatifs des ayants droit",
    ending: "zip",
    fileType: "EXPORT_BENEFICIARIES_PROOFS",
    write: writeBeneficiaryProofs,
  },
  transactions: {
    name: "Transactions",
    ending: "xlsx",
    fileType: "EXPORT_TRANSACTIONS",
    write: writeTransactions,
  },
  subventions: {
    name: "Subventions",
    ending: "xlsx",
    fileType: "EXPORT_SUBVENTIONS",
    write: writeSubventions,
  },
  gestion: {
    name: "Export de gestion",
    ending: "xlsx",
    fileType: "EXPORT_GRAND_LIVRE",
    write: writeLedger,
  },
};
