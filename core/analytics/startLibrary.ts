import library from "mixpanel-browser/dist/mixpanel-core.cjs";
import { withoutSecrets } from "../links/secrets";
import { env } from "../settings/env";
import { links } from "../settings/links";
import type { AppEnvironment } from "../settings/settings";

/** Deployments whose events are also written to the console. */
const analyticsDebugEnvironments: readonly AppEnvironment[] = [
  "development",
  "staging",
  "squad-user",
  "squad-admin",
  "squad-transaction",
];

/** The library adds the page's address to each event, and where its visitor came from. */
const withSafeAddresses = (properties: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [
      name,
      typeof value === "string" && name.startsWith("$") ? withoutSecrets(value) : value,
    ]),
  );

export const startLibrary = (key: string) => {
  const host = links.APP_ANALYTICS_API_URL;
  library.init(key, {
    ...(host && { api_host: host }),
    debug: analyticsDebugEnvironments.includes(env.APP_ENV),
    track_pageview: false,
    persistence: "localStorage",
    hooks: { on_track: (name, properties) => [name, withSafeAddresses(properties)] },
  });
  return library;
};
