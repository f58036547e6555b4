import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { importResolvers } from "./resolvers";
import { importUploads } from "./routes";
import { seedImports } from "./seed";

/** Files of people, read and applied. */
export const imports: Domain = {
  resolvers: [importResolvers],
  owners: {
    importId: ofCompany((db, id) => {
      const found = db.imports.get(id);
      return found && { companyId: found.companyId };
    }),
  },
  rules: { Import: { default: "admin", fields: {} } },
  routes: { "/import": importUploads },
  seed: seedImports,
};
