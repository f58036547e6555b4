import tailwindcss from "@tailwindcss/vite";
import { tanstackRouter } from "@tanstack/router-plugin/vite";
import react from "@vitejs/plugin-react";
import { defaultClientConditions, defineConfig } from "vite";
import { earlyChunk, firstChunks } from "./codegen/chunks.ts";
import { firstScreen } from "./codegen/firstScreen.ts";
import { generatedCode } from "./codegen/generatedCode.ts";
import { publishSettings } from "./codegen/publishSettings.ts";
import { localBackend } from "./server/vitePlugin.ts";

const vendor = (name: string, packages: string) => ({
  name,
  test: new RegExp(`node_modules/(${packages})/`),
});

const groups = [
  earlyChunk,
  vendor("react", "react|react-dom|scheduler"),
  vendor("graphql", "@apollo|graphql|rxjs|optimism|@wry"),
  ...firstChunks,
];

export default defineConfig(({ command }) => ({
  // Hundreds of small files would make the first page of a development server slow.
  experimental: { bundledDev: true },
  plugins: [
    generatedCode(),
    tanstackRouter({ target: "react", autoCodeSplitting: false }),
    react({ compiler: true }),
    tailwindcss(),
    publishSettings(),
    firstScreen(),
    localBackend(),
  ],
  // Outside node_modules, so that work trees can share installed packages.
  cacheDir: ".vite",
  // Some libraries keep their modern, smaller code behind this name.
  resolve: { conditions: ["es2015", ...defaultClientConditions] },
  envPrefix: "APP_",
  server: { port: Number(process.env.PORT) || 5173 },
  preview: { port: Number(process.env.PORT) || 5173 },
  build: {
    target: "baseline-widely-available",
    reportCompressedSize: false,
    manifest: true,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      // Generated styles have no source to point to.
      onLog: (level, log, write) => log.code === "SOURCEMAP_BROKEN" || write(level, log),
      ...(command === "build" && { output: { codeSplitting: { groups } } }),
    },
  },
}));
