import { join, relative } from "node:path";
import { normalizePath, type Plugin } from "vite";
import { folders, generate, isCurrent, isSource } from "./generate.mjs";

/**
 * Keeps generated code in step with its sources, for a build, at the start of the development server
 * and while it runs. Without it, the page would wait for a missing file for ever.
 */
export const generatedCode = (): Plugin => ({
  name: "generated-code",
  apply: (_, { isPreview }) => !isPreview,
  async buildStart() {
    // Packages may have been installed without their scripts, or come from a cache.
    if (this.environment.config.command === "build" && !isCurrent()) await generate();
  },
  async configureServer({ config, environments, watcher }) {
    const update = async () => {
      if (isCurrent()) return;
      config.logger.info("Generating code...", { timestamp: true });
      // A mistake in a document: the next change tries again.
      await generate().catch((error) => config.logger.error(error.message, { timestamp: true }));
    };
    let latest = update();
    await latest;

    let timer: NodeJS.Timeout | undefined;
    // The router's plugin hears of new routes from this watcher too.
    watcher.add(folders.map((folder) => join(config.root, folder)));
    watcher.on("all", (event, path) => {
      const file = normalizePath(relative(config.root, path));
      const isGenerated = file.includes(".generated.");
      // The bundler gave up on pages that lacked this file: loading them again has it start anew.
      if (isGenerated && event === "add") environments.client.hot.send({ type: "full-reload" });
      if (!isSource(file) && !(isGenerated && event === "unlink")) return;
      clearTimeout(timer);
      timer = setTimeout(() => (latest = latest.then(update)), 100);
    });
  },
});
