import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["tests/**/*.e2e.ts"],
    environment: "node",
    // Answers come back as from an API that isn't ours: written and ordered in ways of its own.
    env: { API_HABITS: "true" },
    // Generous: only a failure lasts so long, also on a busy machine.
    testTimeout: 150_000,
    hookTimeout: 150_000,
    expect: { poll: { timeout: 30_000 } },
    // Each file runs a browser and a server.
    maxWorkers: 4,
  },
});
