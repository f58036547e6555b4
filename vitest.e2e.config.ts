import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["tests/**/*.e2e.ts"],
    environment: "node",
    testTimeout: 60_000,
    hookTimeout: 60_000,
    // As long as the page's own waits: a busy machine is no fault.
    expect: { poll: { timeout: 8000 } },
    // Each file runs a browser and a server.
    maxWorkers: 4,
  },
});
