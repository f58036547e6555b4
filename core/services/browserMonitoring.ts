import { env, serviceKey } from "../settings/env";

const isUsed = Boolean(
  serviceKey(env.APP_NEWRELIC_LICENSE_KEY) && serviceKey(env.APP_NEWRELIC_APPLICATION_ID),
);

let arrive = () => {};
/** Settles when the agent is on the page; at once where a deployment has none. */
export const browserAgentIsHere = isUsed
  ? new Promise<void>((resolve) => {
      arrive = resolve;
    })
  : Promise.resolve();

/** Brings the agent when the first screen stands. What nobody caught until then, it hears first. */
export const startBrowserMonitoring = async (firstScreen: Promise<unknown>) => {
  if (!isUsed) return;
  const errors: unknown[] = [];
  const over = new AbortController();
  const { signal } = over;
  window.addEventListener("error", ({ error }) => errors.push(error), { signal });
  window.addEventListener("unhandledrejection", ({ reason }) => errors.push(reason), { signal });
  await firstScreen;
  const { startAgent } = await import("./browserAgent").finally(() => over.abort());
  startAgent(errors);
  arrive();
};
