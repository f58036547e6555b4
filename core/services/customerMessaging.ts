import { env } from "../settings/env";
import { serviceKey } from "../settings/serviceKey";
import { loadScript } from "./loadScript";

interface MessagingTracker {
  identify: (person: Record<string, unknown>) => void;
  reset?: () => void;
}
type WaitingTracker = unknown[][] & MessagingTracker;

const page = window as Window & { _cio?: MessagingTracker };

/** The tracker on the page; read at each use, since the service replaces it when it arrives. */
export const customerMessaging = (): MessagingTracker | undefined => page._cio;

/** Puts the tracker on the page, unless the hosting page did. What it is told waits for its script. */
export const installCustomerMessaging = () => {
  const siteId = serviceKey(env.APP_CUSTOMERIO_SITE_ID);
  if (!siteId || page._cio) return;
  const waiting: unknown[][] = [];
  page._cio = Object.assign(waiting, {
    identify: (person) => void waiting.push(["identify", person]),
    reset: () => void waiting.push(["reset"]),
  } satisfies MessagingTracker) as WaitingTracker;
  const organizationId = serviceKey(env.APP_CUSTOMERIO_ORGANIZATION_ID);
  loadScript("https://assets.customer.io/assets/track.js", {
    id: "cio-tracker",
    "data-site-id": siteId,
    "data-use-array-params": "true",
    ...(organizationId && { "data-in-app-org-id": organizationId, "data-use-in-app": "true" }),
  });
};
