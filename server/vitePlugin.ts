import { getRequestListener } from "@hono/node-server";
import type { IncomingMessage } from "node:http";
import { runnerImport, type Connect, type Plugin } from "vite";

interface BackendModule {
  app: { fetch: (request: Request) => Response | Promise<Response> };
}

const isBackendPath = (url = "") => /^\/(api|dev)\//.test(url);

const middleware = (load: () => Promise<BackendModule>): Connect.NextHandleFunction => {
  const listen = getRequestListener(async (request) => (await load()).app.fetch(request), {
    overrideGlobalObjects: false,
  });
  return (request: IncomingMessage, response, next) =>
    isBackendPath(request.url) ? void listen(request, response) : next();
};

/** Serves the local backend from the development and preview servers, never from a build. */
export const localBackend = (): Plugin => ({
  name: "local-backend",
  configureServer(server) {
    const load = () => server.ssrLoadModule("/server/app.ts") as Promise<BackendModule>;
    // Warm while the browser opens.
    if (!process.env.VITEST) void load().catch((error) => server.config.logger.error(String(error)));
    server.middlewares.use(middleware(load));
  },
  async configurePreviewServer(server) {
    const { module } = await runnerImport<BackendModule>("./server/app.ts");
    server.middlewares.use(middleware(async () => module));
  },
});
