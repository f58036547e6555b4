import lucca from "./logos/lucca.svg";
import salesforce from "./logos/salesforce-qmx.svg";

export interface IntegrationProvider {
  displayName: string;
  logo: string;
  largeLogo: string;
}

const providers: Record<string, IntegrationProvider> = {
  LUCCA: { displayName: "Lucca", logo: lucca, largeLogo: lucca },
  SALESFORCE_QMX: { displayName: "Salesforce QMX", logo: salesforce, largeLogo: salesforce },
};

/** How an HR software is shown; nothing for one that the application doesn't know. */
export const integrationProviderLogos = (providerName: string): IntegrationProvider | undefined =>
  Object.hasOwn(providers, providerName) ? providers[providerName] : undefined;
