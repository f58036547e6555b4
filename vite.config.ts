import tailwindcss from "@tailwindcss/vite";
import { tanstackRouter } from "@tanstack/router-plugin/vite";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { firstChunks } from "./codegen/chunks";
import { firstScreen } from "./codegen/firstScreen";
import { publishSettings } from "./codegen/publishSettings";
import { localBackend } from "./server/vitePlugin";

const vendor = (name: string, packages: string) => ({
  name,
  test: new RegExp(`node_modules/(${packages})/`),
});

export default defineConfig({
  plugins: [
    tanstackRouter({ target: "react", autoCodeSplitting: false }),
    react({ compiler: true }),
    tailwindcss(),
    publishSettings(),
    firstScreen(),
    localBackend(),
  ],
  // Outside node_modules, so that work trees can share installed packages.
  cacheDir: ".vite",
  envPrefix: "APP_",
  optimizeDeps: {
    entries: ["index.html"],
    // Loaded on first use: found late, they would make the open page reload.
    include: [
      "react-day-picker",
      "react-day-picker/locale/en-GB",
      "react-day-picker/locale/fr",
      "libphonenumber-js",
    ],
  },
  server: { port: Number(process.env.PORT) || 5173, warmup: { clientFiles: ["./main.tsx"] } },
  preview: { port: Number(process.env.PORT) || 5173 },
  build: {
    target: "baseline-widely-available",
    reportCompressedSize: false,
    manifest: true,
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            vendor("react", "react|react-dom|scheduler"),
            vendor("graphql", "@apollo|graphql|rxjs|optimism|@wry"),
            ...firstChunks,
          ],
        },
      },
    },
  },
});
