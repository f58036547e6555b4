/*
 * Loads what a company's sign-in page needs: its public data, which must exist, and its SSO
 * providers, which may be missing.
 */
import { createFileRoute, notFound } from "@tanstack/react-router";
import { fetchSsoProviders } from "../../../shell/sso/fetchSsoProviders";

export const Route = createFileRoute("/auth/sso/$slug")({
  loader: async ({ context: { graphqlClient }, params: { slug } }) => {
    const { GetRouteCompanyPublicDocument } =
      await import("../../../shell/sso/CompanySso.generated");
    // Both requests start together, as neither needs the other's answer; if either promise
    // rejects, the loader fails.
    const [{ data }, answer] = await Promise.all([
      graphqlClient.query({ query: GetRouteCompanyPublicDocument, variables: { slug } }),
      fetchSsoProviders(slug),
    ]);
    if (!data?.companyPublic) throw notFound();
    return {
      slug,
      companyPublic: data.companyPublic,
      // Without its providers a company's people can still try their password.
      providers: "providers" in answer ? answer.providers : [],
    };
  },
});
