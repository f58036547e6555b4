import type { TestProject } from "vitest/node";
import { preview } from "vite";

declare module "vitest" {
  interface ProvidedContext {
    origin: string;
  }
}

/** Serves the production build, with the local backend, for all journeys. */
export default async (project: TestProject) => {
  const server = await preview({ preview: { port: 0, host: "127.0.0.1" } });
  project.provide("origin", server.resolvedUrls!.local[0]!.replace(/\/$/, ""));
  return () => server.close();
};
