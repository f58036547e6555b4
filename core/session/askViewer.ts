import { isSignedOut } from "../errors/graphqlErrors";
import { env } from "../settings/env";

interface Viewer {
  id: string;
  company: { viewerIsAdmin: boolean; viewerIsSuspended: boolean } | null;
}

const query = "query WhoIsThere { viewer { id company { id viewerIsAdmin viewerIsSuspended } } }";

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
