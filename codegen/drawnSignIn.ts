import react from "@vitejs/plugin-react";
import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { build, type ResolvedConfig } from "vite";
import { readTexts } from "../core/i18n/readTexts.ts";
import { languages } from "../core/i18n/languages.ts";
import { startNamespaces } from "../core/i18n/textsUrl.ts";

type DrawingModule = typeof import("./SignInDrawing.tsx");

export interface Drawing {
  language: string;
  markup: string;
}

const readAll = async (folder: string, language: string) =>
  Object.fromEntries(
    await Promise.all(
      startNamespaces.map(async (name) => {
        const file = await readFile(join(folder, "locales", language, `${name}.json`), "utf8");
        return [name, readTexts(language, file)] as const;
      }),
    ),
  );

/** The sign-in's markup in each language, drawn by its own components outside a browser. */
export const drawnSignIn = async ({ root, mode, cacheDir, publicDir }: ResolvedConfig) => {
  const outDir = join(cacheDir, "sign-in");
  await build({
    configFile: false,
    root,
    mode,
    logLevel: "warn",
    envPrefix: "APP_",
    publicDir: false,
    plugins: [react({ compiler: true })],
    define: { window: "drawingWindow" },
    resolve: {
      // There is no page to read the settings from.
      alias: [{ find: /.*\/published$/, replacement: join(root, "codegen/buildSettings.ts") }],
    },
    build: { ssr: "codegen/SignInDrawing.tsx", outDir, emptyOutDir: true },
  });
  // Some modules look for their place on the page, or listen to it, as soon as they are imported.
  Object.assign(globalThis, { drawingWindow: new EventTarget() });
  const { drawSignIn }: DrawingModule = await import(
    pathToFileURL(join(outDir, "SignInDrawing.js")).href
  );
  const drawings: Drawing[] = [];
  for (const language of languages) {
    const markup = await drawSignIn(language, await readAll(publicDir, language));
    // The page has its title.
    drawings.push({ language, markup: markup.replace(/<title>.*?<\/title>/, "") });
  }
  return drawings;
};
