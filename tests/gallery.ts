import { rename, rm } from "node:fs/promises";
import { afterAll, beforeAll } from "vitest";
import { build, preview, type PreviewServer } from "vite";

/**
 * Builds the gallery and serves it with the application's own headers. Gives the way to a section's
 * address.
 */
export const serveGallery = () => {
  const outDir = `node_modules/.gallery-${process.pid}`;
  let server: PreviewServer | undefined;

  beforeAll(async () => {
    await build({
      logLevel: "error",
      build: { outDir, rolldownOptions: { input: "gallery.html" } },
    });
    await rename(`${outDir}/gallery.html`, `${outDir}/index.html`);
    server = await preview({ build: { outDir }, preview: { port: 0, host: "127.0.0.1" } });
  });
  afterAll(async () => {
    await server?.close();
    await rm(outDir, { recursive: true, force: true });
  });

  return (section: string) => `${server?.resolvedUrls?.local[0]}gallery?section=${section}`;
};
