import { platform } from "../platform/bridge";
import { env } from "../settings/env";
import { serviceKey } from "../settings/serviceKey";
import { browserAgentIsHere } from "./browserMonitoring";

type Attributes = Record<string, string | undefined>;

/** The browser's agent, on the page. */
interface BrowserAgent {
  noticeError: (error: unknown, attributes: Attributes) => void;
  setUserId: (id: string) => void;
  setCustomAttribute: (name: string, value: string) => void;
}

/** The phone app's own agent, behind the bridge. */
interface MobileAgent {
  start: (options: { appKey: string; agentConfiguration: object }) => Promise<void>;
  recordError: (error: {
    name: string;
    message: string;
    stack: string;
    isFatal: boolean;
    attributes: Attributes;
  }) => Promise<void>;
  setUserId: (options: { userId: string }) => Promise<void>;
  setAttribute: (options: { name: string; value: string }) => Promise<void>;
}

type MonitoringAgent =
  | { kind: "web"; agent: BrowserAgent | undefined }
  | { kind: "native"; agent: MobileAgent };

const mobileKeys = {
  ios: env.APP_NEWRELIC_MOBILE_APP_TOKEN_IOS,
  android: env.APP_NEWRELIC_MOBILE_APP_TOKEN_ANDROID,
};

const getMonitoringAgent = async (): Promise<MonitoringAgent> => {
  if (platform() === "web") {
    await browserAgentIsHere;
    const { newrelic } = window as Window & { newrelic?: BrowserAgent };
    return { kind: "web", agent: newrelic };
  }
  const { registerPlugin } = await import("@capacitor/core");
  return { kind: "native", agent: registerPlugin<MobileAgent>("NewRelicCapacitorPlugin") };
};

export const startMobileMonitoring = async () => {
  const system = platform();
  const appKey = system === "web" ? undefined : serviceKey(mobileKeys[system]);
  if (!appKey) return;
  const monitoring = await getMonitoringAgent();
  if (monitoring.kind !== "native") return;
  await monitoring.agent.start({
    appKey,
    agentConfiguration: {
      analyticsEventEnabled: true,
      webViewInstrumentation: true,
      crashReportingEnabled: true,
      interactionTracingEnabled: true,
      networkRequestEnabled: true,
      networkErrorRequestEnabled: true,
      httpResponseBodyCaptureEnabled: false,
      loggingEnabled: true,
      logLevel: "INFO",
      sendConsoleEvents: true,
    },
  });
};

interface Person {
  userId: string;
  email: string;
  companyId: string;
}

/** Names the person to whom the next reports belong. */
export const identifyToMonitoring = async ({ userId, email, companyId }: Person) => {
  const attributes = {
    "enduser.id": userId,
    "enduser.email": email,
    "enduser.company": companyId,
  };
  const monitoring = await getMonitoringAgent();
  if (monitoring.kind === "web") {
    monitoring.agent?.setUserId(userId);
    for (const [name, value] of Object.entries(attributes))
      monitoring.agent?.setCustomAttribute(name, value);
    return;
  }
  await monitoring.agent.setUserId({ userId });
  for (const [name, value] of Object.entries(attributes))
    // The agent takes them one after the other.
    await monitoring.agent.setAttribute({ name, value });
};

export const reportToMonitoring = async (error: unknown, attributes: Attributes) => {
  const monitoring = await getMonitoringAgent();
  if (monitoring.kind === "web") return monitoring.agent?.noticeError(error, attributes);
  const { name, message, stack = "" } = error instanceof Error ? error : new Error(String(error));
  await monitoring.agent.recordError({ name, message, stack, isFatal: true, attributes });
};
