import { getRequestListener, type HttpBindings } from "@hono/node-server";
import { readFile } from "node:fs/promises";
import type { IncomingMessage } from "node:http";
import { join } from "node:path";
import { runnerImport, type Connect, type Plugin } from "vite";
import { writeSettings } from "../codegen/publishSettings.ts";
import { compressedFiles, encode, encodingFor } from "./compressed.ts";
import { pageHeaders } from "./headers.ts";
import { localSettings } from "./settings.ts";

interface BackendModule {
  app: { fetch: (request: Request) => Response | Promise<Response> };
}

const isBackendPath = (url = "") => /^\/(api|dev)\//.test(url);
const isPage = ({ method, headers, url = "" }: IncomingMessage) =>
  method === "GET" && !!headers.accept?.includes("text/html") && !/^\/(@|node_modules)/.test(url);
const originOf = ({ headers }: IncomingMessage) => `http://${headers.host}`;

/**
 * Cuts the connection on request. The stray byte matters: browsers quietly send a request again
 * when a kept connection closes without one.
 */
const cut = ({ incoming }: HttpBindings) => incoming.socket?.end("-");

const backend = (load: () => Promise<BackendModule>): Connect.NextHandleFunction => {
  const listen = getRequestListener(
    async (request, env) => {
      try {
        return await (await load()).app.fetch(request);
      } catch (error) {
        if (error instanceof Error && error.name === "ConnectionLost") cut(env as HttpBindings);
        throw error;
      }
    },
    { overrideGlobalObjects: false },
  );
  return (request, response, next) =>
    isBackendPath(request.url) ? void listen(request, response) : next();
};

/** The published copy of the settings, with the address that the browser used. */
const publishedSettings: Connect.NextHandleFunction = (request, response, next) => {
  if (request.url !== "/env.json") return next();
  response.setHeader("Content-Type", "application/json");
  response.end(JSON.stringify(localSettings(originOf(request))));
};

/** Answers every address of the application with the built page; the sign-in has one of its own. */
const builtPage =
  (folder: string): Connect.NextHandleFunction =>
  (request, response, next) => {
    if (!isPage(request)) return next();
    const isSignIn = /^\/auth\/login\/?(\?|$)/.test(request.url ?? "");
    readFile(join(folder, isSignIn ? "auth/login.html" : "index.html"), "utf8").then(
      async (html) => {
        response.setHeader("Content-Type", "text/html; charset=utf-8");
        response.setHeader("Cache-Control", "no-cache");
        for (const [name, value] of Object.entries(pageHeaders)) response.setHeader(name, value);
        const content = writeSettings(html, localSettings(originOf(request)));
        const encoding = encodingFor(request);
        if (encoding) response.setHeader("Content-Encoding", encoding);
        response.end(encoding ? await encode(content, encoding) : content);
      },
      next,
    );
  };

/** Lets the development server make the page, and writes the settings into what it sends. */
const developmentPage: Connect.NextHandleFunction = (request, response, next) => {
  if (!isPage(request)) return next();
  const settings = localSettings(originOf(request));
  request.url = "/index.html";
  const end = response.end.bind(response) as (content: unknown) => typeof response;
  response.end = (content: unknown) =>
    end(typeof content === "string" ? writeSettings(content, settings) : content);
  next();
};

/** Serves the local backend from the development and preview servers, never from a build. */
export const localBackend = (): Plugin => ({
  name: "local-backend",
  configureServer(server) {
    const load = () => server.ssrLoadModule("/server/app.ts") as Promise<BackendModule>;
    // Warm while the browser opens.
    void load().catch((error) => server.config.logger.error(String(error)));
    server.middlewares.use(backend(load));
    server.middlewares.use(publishedSettings);
    server.middlewares.use(developmentPage);
  },
  async configurePreviewServer(server) {
    const { module } = await runnerImport<BackendModule>("./server/app.ts");
    server.middlewares.use(backend(async () => module));
    const { root, build } = server.config;
    server.middlewares.use(publishedSettings);
    server.middlewares.use(builtPage(join(root, build.outDir)));
    server.middlewares.use(compressedFiles(join(root, build.outDir)));
  },
});
