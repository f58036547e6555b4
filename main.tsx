// First, because it sets the order of the style layers.
import "./ui/theme/styles.css";
// Second, because it sends the first requests. A build runs it ahead, in a file of its own.
import "./core/early/send";
import { createRouter, lazyRouteComponent } from "@tanstack/react-router";
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { graphqlClient } from "./core/graphql/client";
import { i18nSetup } from "./core/i18n/setup";
import { platform } from "./core/platform/bridge";
import { routeTree } from "./routeTree.gen";
import { reportWebVitals } from "./shell/errors/reportWebVitals";
import { ScreenError } from "./shell/errors/ScreenError";
import { ScreenOutlet } from "./shell/not-found/ScreenOutlet";
import { App } from "./shell/start/App";
import { toRouterContext } from "./shell/start/routerContext";
import { parseSearch, stringifySearch } from "./shell/start/searchParser";

const router = createRouter({
  routeTree,
  context: toRouterContext(graphqlClient),
  defaultPreload: "intent",
  defaultComponent: ScreenOutlet,
  defaultErrorComponent: ScreenError,
  defaultNotFoundComponent: lazyRouteComponent(
    () => import("./shell/not-found/NotFoundOverlay"),
    "NotFoundOverlay",
  ),
  scrollRestoration: true,
  parseSearch,
  stringifySearch,
});

declare module "@tanstack/react-router" {
  interface Register {
    router: typeof router;
  }
}

const start = () => {
  void i18nSetup();
  // The first screen's code is on its way before anything is drawn.
  for (const route of router.getMatchedRoutes(window.location.pathname)[0])
    router.loadRouteChunk(route)?.catch(() => undefined);
  if (platform() !== "web")
    import("./core/services/monitoring")
      .then(({ startMobileMonitoring }) => startMobileMonitoring())
      .catch((error: unknown) => console.warn("No monitoring:", error));

  const root = document.getElementById("root");
  if (root && !root.hasChildNodes())
    createRoot(root).render(
      <StrictMode>
        <App router={router} />
      </StrictMode>,
    );
  void reportWebVitals();
};

// Development shows the components there, in place of the application.
if (import.meta.env.DEV && window.location.pathname.startsWith("/gallery"))
  void import("./gallery/main");
else start();
