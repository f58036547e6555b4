import { restRequest } from "../../core/rest/rest";

/** One identity provider of a company. */
export interface PublicSSOProvider {
  id: string;
  name: string;
  /** Where the visit to it begins. */
  url: string;
}

type Answer = { providers: PublicSSOProvider[] } | { error: unknown };

export const fetchSsoProviders = async (slug: string): Promise<Answer> => {
  try {
    const path = `/v1/authentication/${encodeURIComponent(slug)}/sso-providers`;
    const response = await restRequest(path, { credentials: "omit" });
    return { providers: await response.json() };
  } catch (error) {
    return { error };
  }
};
