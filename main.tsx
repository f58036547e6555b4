// First, so that its layers come in their order whatever styles a component brings.
import "./ui/theme/styles.css";
import { createRouter } from "@tanstack/react-router";
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { graphqlClient } from "./core/graphql/client";
import { i18nSetup } from "./core/i18n/setup";
import { routeTree } from "./routeTree.gen";
import { ScreenOutlet } from "./shell/not-found/ScreenOutlet";
import { App } from "./shell/start/App";
import { toRouterContext } from "./shell/start/routerContext";
import { parseSearch, stringifySearch } from "./shell/start/searchParser";

const router = createRouter({
  routeTree,
  context: toRouterContext(graphqlClient),
  defaultPreload: "intent",
  defaultComponent: ScreenOutlet,
  scrollRestoration: true,
  parseSearch,
  stringifySearch,
});

declare module "@tanstack/react-router" {
  interface Register {
    router: typeof router;
  }
}

void i18nSetup();

const root = document.getElementById("root");
if (root && !root.hasChildNodes())
  createRoot(root).render(
    <StrictMode>
      <App router={router} />
    </StrictMode>,
  );
