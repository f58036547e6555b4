import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["tests/**/*.e2e.ts"],
    environment: "node",
    // Generous: only a failure lasts so long, also on a busy machine.
    testTimeout: 150_000,
    hookTimeout: 150_000,
    expect: { poll: { timeout: 30_000 } },
    // Each file runs a browser and a server.
    maxWorkers: 4,
  },
});
