import { isSignedOut } from "../errors/graphqlErrors";
import { env } from "../settings/env";

interface Viewer {
  id: string;
  companyMembership: { roles: { permissions: string[] | null }[] | null } | null;
  company: { viewerIsSuspended: boolean } | null;
}

const query = `query WhoIsThere { viewer {
  id companyMembership { id roles { id permissions } } company { id viewerIsSuspended }
} }`;

const ask = async (): Promise<Viewer | null | undefined> => {
  const answer = await fetch(env.APP_API_URL_GQL, {
    method: "POST",
    credentials: "include",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ operationName: "WhoIsThere", query }),
  });
  const { data, errors } = await answer.json().catch(() => ({}));
  if (errors?.some(isSignedOut)) return null;
  return errors?.length ? undefined : data?.viewer;
};

let asked: ReturnType<typeof ask> | undefined;

/**
 * Who the browser's session belongs to now: null for nobody, undefined when the API doesn't say. What
 * begins at the same time shares one answer.
 */
export const askViewer = () => {
  asked ??= ask().finally(() => {
    asked = undefined;
  });
  return asked;
};
