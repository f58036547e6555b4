import { loadEnv, type Plugin } from "vite";

const slot = /(<script type="application\/json" id="settings">)[\s\S]*?(<\/script>)/;

/** Puts a settings record into the page. Nothing in it can end the script element. */
export const writeSettings = (html: string, settings: Record<string, string>) =>
  html.replace(slot, (_, start: string, end: string) =>
    [start, JSON.stringify(settings).replaceAll("<", String.raw`\u003c`), end].join(""),
  );

/** A build carries the settings of its environment, in the page and published beside it. */
export const publishSettings = (): Plugin => {
  let settings: Record<string, string> = {};
  return {
    name: "publish-settings",
    apply: "build",
    configResolved({ mode, envDir }) {
      settings = loadEnv(mode, envDir || process.cwd(), "APP_");
    },
    transformIndexHtml: (html) => writeSettings(html, settings),
    generateBundle() {
      this.emitFile({ type: "asset", fileName: "env.json", source: JSON.stringify(settings) });
    },
  };
};
