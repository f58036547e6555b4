import { loadEnv, type Plugin } from "vite";
import { checkSettings, unknownSettings } from "./checkSettings.ts";

const slot = /(<script type="application\/json" id="settings">)[\s\S]*?(<\/script>)/;

/** Puts a settings record into the page. Nothing in it can end the script element. */
export const writeSettings = (html: string, settings: Record<string, string>) =>
  html.replace(slot, (_, start: string, end: string) =>
    [start, JSON.stringify(settings).replaceAll("<", String.raw`\u003c`), end].join(""),
  );

/**
 * A build carries the settings of its environment, in the page and published beside it. Those that
 * would stop the start stop the build.
 */
export const publishSettings = (): Plugin => {
  let settings: Record<string, string> = {};
  return {
    name: "publish-settings",
    apply: "build",
    configResolved({ mode, envDir, logger }) {
      settings = loadEnv(mode, envDir || process.cwd(), "APP_");
      const unknown = unknownSettings(settings);
      if (unknown.length) logger.warn(`Settings that nothing reads: ${unknown.join(", ")}`);
      if (Object.values(settings).some(Boolean)) checkSettings(settings);
      else logger.warn("No settings: this build is only for the local preview, which has its own.");
    },
    transformIndexHtml: (html) => writeSettings(html, settings),
    generateBundle() {
      this.emitFile({ type: "asset", fileName: "env.json", source: JSON.stringify(settings) });
    },
  };
};
