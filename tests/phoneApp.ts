import { readFile } from "node:fs/promises";
import { createRequire } from "node:module";
import type { Page } from "playwright-core";
import { expect } from "vitest";
import { writeSettings } from "../codegen/publishSettings";
import { localSettings } from "../server/settings";
import { origin } from "./browser";

// Hosts under one domain: the website, its API, and the phone app's own pages.
const { port } = new URL(origin);
export const site = `http://plenvo.localhost:${port}`;
const api = `http://api.plenvo.localhost:${port}`;
const app = `http://phone.plenvo.localhost:${port}`;

const settings = {
  ...localSettings(api),
  APP_APP_URL: site,
  APP_IS_MOBILE_NATIVE: "true",
  APP_WEBHOOK_URL_MOBILE: "plenvo://phone",
};

/** What the phone answers the plugins' methods, by their documentation. */
const answers: Record<string, Record<string, object | undefined>> = {
  App: { getInfo: { id: "example.plenvo", name: "Plenvo", version: "3.49.0", build: "1" } },
  Device: {
    getId: { identifier: "phone" },
    getInfo: { platform: "android", operatingSystem: "android", osVersion: "16" },
  },
  Keyboard: {},
  PushNotifications: {
    checkPermissions: { receive: "granted" },
    register: undefined,
    unregister: undefined,
    removeAllListeners: undefined,
  },
  StatusBar: { setStyle: undefined, setBackgroundColor: undefined },
};
const headers = Object.entries(answers).map(([name, methods]) => ({
  name,
  methods: [
    { name: "addListener" },
    { name: "removeListener" },
    ...Object.keys(methods).map((method) => ({ name: method, rtype: "promise" })),
  ],
}));

interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: { eventName?: string };
}

/** Opens Plenvo in the phone app: a web view with the platform's own bridge, and a phone behind it. */
export const openPhoneApp = async (page: Page) => {
  const require = createRequire(import.meta.url);
  const bridge = await readFile(
    require.resolve("@capacitor/android/capacitor/src/main/assets/native-bridge.js"),
    "utf8",
  );
  const html = writeSettings(await readFile("dist/index.html", "utf8"), settings);
  /** What the application has asked the phone for. */
  const calls: string[] = [];
  /** The addresses that the phone's browser was opened with. */
  const outside: string[] = [];
  const listeners = new Map<string, string>();

  await page.exposeFunction("callPhone", (message: string) => {
    const { callbackId, pluginId, methodName, options } = JSON.parse(message) as Call;
    calls.push(`${pluginId}.${methodName}`);
    if (methodName === "addListener") {
      listeners.set(`${pluginId}.${options.eventName}`, callbackId);
      return undefined;
    }
    return JSON.stringify({ callbackId, success: true, data: answers[pluginId]?.[methodName] });
  });
  await page.addInitScript(`
    window.androidBridge = {
      postMessage: async (message) => {
        const data = await callPhone(message);
        if (data) androidBridge.onmessage({ data });
      },
    };
    window.Capacitor = { Plugins: {}, PluginHeaders: ${JSON.stringify(headers)} };
    ${bridge}
  `);
  await page.context().grantPermissions(["local-network-access"]);
  await page.route("**", (route) => {
    const request = route.request();
    if (!request.isNavigationRequest()) return route.fallback();
    if (request.url().startsWith(app))
      return route.fulfill({ contentType: "text/html", body: html });
    // The application stays as it was.
    outside.push(request.url());
    return route.abort("aborted");
  });
  await page.goto(app);

  /** The phone tells of something, once the application listens. */
  const tell = async (event: string, data: object) => {
    await expect.poll(() => listeners.has(event)).toBe(true);
    const message = JSON.stringify({ callbackId: listeners.get(event), success: true, data });
    await page.evaluate(`androidBridge.onmessage({ data: ${JSON.stringify(message)} })`);
  };
  return { calls, outside, openLink: (url: string) => tell("App.appUrlOpen", { url }) };
};
