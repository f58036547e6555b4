/*
 * Prepares connector creation by checking the provider in the path and adding the company data.
 */
import { createFileRoute, notFound } from "@tanstack/react-router";
import { UserIntegrationConnectorProvider } from "../../../../../core/graphql/types.generated";
import { companyLoader } from "../../../../../shell/guards/companyLoader";

const providers = Object.values(UserIntegrationConnectorProvider);

export const Route = createFileRoute(
  "/_authenticated-layout/admin/integrations/create/$providerName",
)({
  loader: ({ context, params }) => {
    // Finding the name in the enum's values also narrows its type; an unknown name ends in
    // notFound before companyLoader runs.
    const providerName = providers.find((name) => name === params.providerName);
    if (!providerName) throw notFound();
    return { ...companyLoader({ context }), providerName };
  },
});
