/*
 * Checks an invitation link and loads the public face of the company its slug names; without a
 * slug the answer is not found and nothing is queried.
 */
import { createFileRoute, notFound } from "@tanstack/react-router";
import * as z from "zod/mini";
import { optionalSearchText } from "../../core/links/searchText";
import { WindowLoader } from "../../ui/feedback/WindowLoader";

export const Route = createFileRoute("/auth/claim-invitation")({
  validateSearch: z.object({
    slug: optionalSearchText,
    email: z.catch(z.optional(z.email()), undefined),
    token: optionalSearchText,
  }),
  // The loader depends on the slug alone, so another email or token does not query the company
  // again.
  loaderDeps: ({ search: { slug } }) => ({ slug }),
  loader: async ({ context: { graphqlClient }, deps: { slug } }) => {
    if (!slug) throw notFound();
    const { RegisterPageDocument } = await import("../../shell/sign-in/RegisterPage.generated");
    const { data } = await graphqlClient.query({
      query: RegisterPageDocument,
      variables: { slug },
    });
    return { companyPublic: data?.companyPublic };
  },
  pendingComponent: WindowLoader,
});
