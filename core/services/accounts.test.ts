// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { testSettings } from "../../tests/testSettings";

const { analytics, Agent } = vi.hoisted(() => ({ analytics: { init: vi.fn() }, Agent: vi.fn() }));
vi.mock("mixpanel-browser/dist/mixpanel-core.cjs", () => ({ default: analytics }));
vi.mock("@newrelic/browser-agent", () => ({ Agent, JSErrors: "errors" }));

const page = window as unknown as Record<string, unknown>;
// Each test loads the services anew, with its own keys.
const configure = (keys: Record<string, string>) => {
  document.getElementById("settings")!.textContent = JSON.stringify({ ...testSettings, ...keys });
};
beforeEach(() => {
  vi.resetModules();
  Agent.mockReset();
});
afterEach(() => {
  vi.useRealTimers();
  delete page.Intercom;
  delete page.newrelic;
});

const regions = {
  APP_CHAT_API_URL: "https://chat.example",
  APP_ANALYTICS_API_URL: "https://analytics.example/",
  APP_MONITORING_API_URL: "https://monitoring.example/",
};
test.each([
  ["the usual region", {}, ["https://api-iam.eu.intercom.io", undefined, undefined]],
  [
    "another region",
    regions,
    ["https://chat.example", "https://analytics.example", "monitoring.example"],
  ],
])("accounts of %s are reached where they are", async (_name, addresses, places) => {
  page.Intercom = vi.fn();
  configure({ APP_INTERCOM_ID: "chat", APP_NEWRELIC_LICENSE_KEY: "license", ...addresses });
  (await import("./bootSupportChat")).bootSupportChat();
  (await import("../analytics/startLibrary")).startLibrary("key");
  (await import("./browserAgent")).startAgent([]);

  const [chat, library, monitoring] = places;
  expect(page.Intercom).toHaveBeenCalledWith(
    "boot",
    expect.objectContaining({ app_id: "chat", api_base: chat }),
  );
  expect(analytics.init.mock.lastCall![1].api_host).toBe(library);
  const { info } = Agent.mock.lastCall![0];
  expect(info).toMatchObject({ licenseKey: "license" });
  expect([info.beacon, info.errorBeacon]).toEqual([monitoring, monitoring]);
});

const monitoringKeys = { APP_NEWRELIC_LICENSE_KEY: "license", APP_NEWRELIC_APPLICATION_ID: "1" };
test("errors before the first screen wait for the monitoring", async () => {
  const noticeError = vi.fn();
  Agent.mockImplementation(function agent() {
    page.newrelic = { noticeError };
    return page.newrelic;
  });
  configure(monitoringKeys);
  const { callBrowserAgent, startBrowserMonitoring } = await import("./browserMonitoring");
  const { reportToMonitoring } = await import("./monitoring");
  const start = startBrowserMonitoring();
  const [uncaught, seen] = [new Error("uncaught"), new Error("seen")];
  window.dispatchEvent(new ErrorEvent("error", { error: uncaught }));
  const report = reportToMonitoring(seen, { errorId: "7" });
  await new Promise((resolve) => setTimeout(resolve));
  expect(Agent).not.toHaveBeenCalled();

  callBrowserAgent();
  await Promise.all([start, report]);
  expect(noticeError.mock.calls).toEqual([[uncaught], [seen, { errorId: "7" }]]);
});

test("a start that fails is reported, be it on the settings themselves", async () => {
  const noticeError = vi.fn();
  Agent.mockImplementation(function agent() {
    return { noticeError };
  });
  configure({ ...monitoringKeys, APP_ENV: "" });
  vi.useFakeTimers();
  const start = (await import("./browserMonitoring")).startBrowserMonitoring();
  const failure = new Error("no start");
  window.dispatchEvent(new ErrorEvent("error", { error: failure }));
  await vi.advanceTimersByTimeAsync(20_000);
  await start;
  expect(noticeError.mock.calls).toEqual([[failure]]);
});
