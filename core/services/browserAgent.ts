import { Agent, JSErrors } from "@newrelic/browser-agent";
import { unchecked } from "../settings/unchecked";

/**
 * Puts the vendor's agent on the page. It reports errors and that a page was opened. Nothing else of
 * it is wanted: neither what people see, press and send, nor a trace of them on the device.
 */
export const startAgent = (earlyErrors: unknown[]) => {
  const {
    APP_NEWRELIC_LICENSE_KEY: licenseKey = "",
    APP_NEWRELIC_APPLICATION_ID: applicationID = "",
    APP_MONITORING_API_URL: address,
  } = unchecked;
  const host = address && new URL(address).host;
  const agent = new Agent({
    info: {
      licenseKey,
      applicationID,
      ...(host && { beacon: host, errorBeacon: host }),
    },
    init: { privacy: { cookies_enabled: false } },
    features: [JSErrors],
  });
  for (const error of earlyErrors)
    agent.noticeError(error instanceof Error ? error : String(error));
};
