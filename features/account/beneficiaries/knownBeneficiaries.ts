import type { ApolloClient } from "@apollo/client";
import { ViewerBeneficiariesDocument } from "./Beneficiaries.generated";

/** The person's beneficiaries as last read. */
export const knownBeneficiaries = (client: ApolloClient) =>
  client.readQuery({ query: ViewerBeneficiariesDocument })?.viewer?.beneficiariesPagination.nodes;
