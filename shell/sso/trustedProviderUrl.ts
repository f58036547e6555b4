import { addressWithin } from "../../core/links/ownPath";
import { env } from "../../core/settings/env";
import { links } from "../../core/settings/links";

/**
 * The provider's address in a link from outside. Only our API and known providers may receive a
 * visitor from here; any other address fails.
 */
export const trustedProviderUrl = (encoded: string): string => {
  const origins = [new URL(env.APP_API_URL).origin, ...links.APP_IDENTITY_PROVIDER_ORIGINS];
  const address = addressWithin(origins, decodeURIComponent(encoded));
  if (!address) throw new Error("identity-provider/not-found");
  return address;
};
