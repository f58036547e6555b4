interface OpenOptions {
  url: string;
  windowName: string;
  presentationStyle?: "fullscreen" | "popover";
}
interface BrowserPlugin {
  open: (options: OpenOptions) => Promise<void>;
  close: () => Promise<void>;
}

const connect = async () => {
  const { registerPlugin } = await import("@capacitor/core");
  // A plugin must not be awaited itself: it would answer to "then".
  return { plugin: registerPlugin<BrowserPlugin>("Browser") };
};

/** The phone app's window for pages and files from outside. */
export const inAppBrowser = {
  open: async (options: OpenOptions) => (await connect()).plugin.open(options),
  close: async () => (await connect()).plugin.close(),
};
