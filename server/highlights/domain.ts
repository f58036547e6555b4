import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { highlightResolvers } from "./resolvers";
import { seedHighlights } from "./seed";

/** What companies pin to their home page. */
export const highlights: Domain = {
  resolvers: [highlightResolvers],
  owners: { highlightId: ofCompany((db, id) => db.highlights.get(id)) },
  withoutOwner: ["highlightableId"],
  seed: seedHighlights,
};
