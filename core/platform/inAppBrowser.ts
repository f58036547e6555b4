import type { OpenOptions } from "@capacitor/browser";

/** The phone app's window for pages and files from outside. */
export const inAppBrowser = {
  open: async (options: OpenOptions) => (await import("@capacitor/browser")).Browser.open(options),
  close: async () => (await import("@capacitor/browser")).Browser.close(),
};
