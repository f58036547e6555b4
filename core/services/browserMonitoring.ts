import { platform } from "../platform/bridge";
import { serviceKey } from "../settings/serviceKey";
import { unchecked } from "../settings/unchecked";

const keys = [unchecked.APP_NEWRELIC_LICENSE_KEY, unchecked.APP_NEWRELIC_APPLICATION_ID];
const isUsed = platform() === "web" && keys.every(serviceKey);

let arrive = () => {};
/** Settles when the agent is on the page; at once where a deployment has none. */
export const browserAgentIsHere = isUsed
  ? new Promise<void>((resolve) => {
      arrive = resolve;
    })
  : Promise.resolve();

let call = () => {};
/** Lets the agent come: the first screen stands. */
export const callBrowserAgent = () => call();

/**
 * Brings the agent when it is called, or when a start has failed to do so for 20 seconds. What nobody
 * caught until then, it hears first.
 */
export const startBrowserMonitoring = async () => {
  if (!isUsed) return;
  const errors: unknown[] = [];
  const over = new AbortController();
  const { signal } = over;
  window.addEventListener("error", ({ error }) => errors.push(error), { signal });
  window.addEventListener("unhandledrejection", ({ reason }) => errors.push(reason), { signal });
  await new Promise<void>((resolve) => {
    call = resolve;
    setTimeout(resolve, 20_000);
  });
  const { startAgent } = await import("./browserAgent").finally(() => over.abort());
  startAgent(errors);
  arrive();
};
