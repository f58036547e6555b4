import type { Domain } from "../domain";
import { publicationResolvers } from "./resolvers";
import { seedPublications } from "./seed/seed";

/** The feed of posts. */
export const publications: Domain = {
  resolvers: [publicationResolvers],
  // Companies below read the posts of those above, so each resolver looks for itself.
  withoutOwner: ["publicationId"],
  rules: { Publication: { default: "member", fields: { cohort: "admin" } } },
  seed: seedPublications,
};
