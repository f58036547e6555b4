import { Collection } from "../collection";
import type { AllowanceRecord, AllowanceSchemaRecord, GrantRecord } from "./records";

export const createAllowanceTables = () => ({
  subventionSchemas: new Collection<AllowanceSchemaRecord>(),
  subventions: new Collection<AllowanceRecord>(),
  subventionGrants: new Collection<GrantRecord>(),
});
