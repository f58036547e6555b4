/*
 * Makes a new, empty set of the three family collections on each call, sharing nothing between
 * calls.
 */
import { Collection } from "../collection";
import type { BeneficiaryRecord, ProofFileConfigRecord, ProofFileRecord } from "./records";

export const createFamilyTables = () => ({
  beneficiaries: new Collection<BeneficiaryRecord>(),
  proofFileConfigs: new Collection<ProofFileConfigRecord>(),
  proofFiles: new Collection<ProofFileRecord>(),
});
