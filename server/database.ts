import { Collection } from "./collection";
import type { CompanyRecord, UserRecord } from "./people/records";

/** Every table of the backend. A domain adds its own here and fills them in its seed. */
export const createDatabase = () => ({
  users: new Collection<UserRecord>(),
  companies: new Collection<CompanyRecord>(),
});

export type Database = ReturnType<typeof createDatabase>;
