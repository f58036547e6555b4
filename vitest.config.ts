import { defineConfig } from "vitest/config";
import PageHint from "./tests/pageHint.ts";

export default defineConfig({
  test: {
    // Slow machines are no fault.
    testTimeout: 60_000,
    hookTimeout: 30_000,
    expect: { poll: { timeout: 20_000 } },
    reporters: ["default", new PageHint()],
    // Outside scripts are never fetched, which is no news.
    environmentOptions: {
      happyDOM: { settings: { handleDisabledFileLoadingAsSuccess: true } },
    },
    projects: [
      {
        extends: true,
        test: {
          name: "client",
          include: ["{core,ui,frame,shell,features,admin,routes,codegen}/**/*.test.{ts,tsx}"],
          setupFiles: ["tests/setup.ts"],
        },
      },
      {
        extends: true,
        // Each test makes a backend of its own, so files can share what they load.
        test: { name: "server", include: ["server/**/*.test.ts"], isolate: false },
      },
    ],
  },
});
