import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";

export default defineConfig({
  plugins: [react()],
  test: {
    environment: "happy-dom",
    // Slow machines are no fault.
    testTimeout: 30_000,
    include: ["{core,ui,frame,shell,features,admin,server,routes}/**/*.test.{ts,tsx}"],
    setupFiles: ["tests/setup.ts"],
  },
});
