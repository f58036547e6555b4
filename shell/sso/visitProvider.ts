import { env } from "../../core/settings/env";
import { createPkcePair, storeCodeVerifier } from "./pkce";

const buildSsoProviderUrl = (providerUrl: string, codeChallenge: string): string => {
  const url = new URL(providerUrl);
  // Encoded twice in the end: the provider hands it on as part of another address.
  url.searchParams.append("returnTo", encodeURIComponent(env.APP_SSO_WEBHOOK_URL));
  url.searchParams.append("codeChallenge", codeChallenge);
  return url.href;
};

/** Begins a visit to a provider: the address to load, with its secret kept for the way back. */
export const prepareProviderVisit = async (providerUrl: string): Promise<string> => {
  const { codeVerifier, codeChallenge } = await createPkcePair();
  const address = buildSsoProviderUrl(providerUrl, codeChallenge);
  storeCodeVerifier(codeVerifier);
  return address;
};
