import type { Domain } from "../domain";
import { newsletterResolvers } from "./resolvers";
import { seedNewsletters } from "./seed/seed";

/** Newsletters and their sending. */
export const newsletters: Domain = {
  resolvers: [newsletterResolvers],
  // Contents are of several kinds: each is looked up when it is read.
  withoutOwner: ["newsletterId", "contentId"],
  rules: {
    Newsletter: { default: "admin", fields: {} },
    NewsletterContent: { default: "admin", fields: {} },
  },
  seed: seedNewsletters,
};
