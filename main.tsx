// First, because it sets the order of the style layers.
import "./ui/theme/styles.css";
// Second, because it sends the first requests. A build runs it ahead, in a file of its own.
import "./core/early/send";
import { createRouter } from "@tanstack/react-router";
import { lazy, StrictMode, Suspense } from "react";
import { createRoot } from "react-dom/client";
import { graphqlClient } from "./core/graphql/client";
import { RootIndexDocument } from "./core/graphql/RootIndex.generated";
import { addFallbackTexts, i18nSetup } from "./core/i18n/setup";
import { platform } from "./core/platform/bridge";
import { callBrowserAgent } from "./core/services/browserMonitoring";
import { nextTask } from "./core/timing/nextTask";
import { whenIdle } from "./core/timing/whenIdle";
import { firstRoutes } from "./routes/-firstRoutes";
import { reportWebVitals } from "./shell/errors/reportWebVitals";
import { ScreenError } from "./frame/errors/ScreenError";
import { App } from "./shell/start/App";
import { toRouterContext } from "./frame/session/routerContext";
import { prepareHome } from "./shell/start/prepareHome";
import { parseSearch, stringifySearch } from "./shell/start/searchParser";

const NotFoundOverlay = lazy(async () => ({
  default: (await import("./shell/not-found/NotFoundOverlay")).NotFoundOverlay,
}));

const makeRouter = () => {
  const bringAllRoutes = async () => {
    // Hangs them on the root route, in place of the first ones.
    await Promise.all([import("./routeTree.gen"), import("./ui/theme/utilities.css")]);
    router.setRoutes(router.buildRouteTree());
  };
  const router = createRouter({
    routeTree: firstRoutes(bringAllRoutes),
    context: toRouterContext(graphqlClient),
    defaultPreload: "intent",
    defaultErrorComponent: ScreenError,
    defaultNotFoundComponent: () => (
      <Suspense>
        <NotFoundOverlay />
      </Suspense>
    ),
    scrollRestoration: true,
    parseSearch,
    stringifySearch,
  });
  return { router, bringAllRoutes };
};

declare module "@tanstack/react-router" {
  interface Register {
    router: ReturnType<typeof makeRouter>["router"];
  }
}

// One step after the other: a slow phone stays at hand between them.
const start = async () => {
  // Else asked for with the first words, which would move when it comes.
  void document.fonts.load('1em "Figtree Variable"').catch(() => undefined);
  await nextTask();
  const texts = i18nSetup();
  await nextTask();
  // Read once without being sent: what the client prepares for it is there when the first screen asks.
  graphqlClient.watchQuery({ query: RootIndexDocument }).getCurrentResult();
  await nextTask();
  const { router, bringAllRoutes } = makeRouter();
  const matchedRoutes = () => router.getMatchedRoutes(window.location.pathname)[0];
  const isSignIn = matchedRoutes().length > 2;
  const afterFirstScreen = new Promise((resolve) => router.subscribe("onRendered", resolve)).then(
    whenIdle,
  );
  void afterFirstScreen.then(callBrowserAgent);
  if (platform() !== "web")
    import("./core/services/monitoring")
      .then(({ startMobileMonitoring }) => startMobileMonitoring())
      .catch((error: unknown) => console.warn("No monitoring:", error));
  void afterFirstScreen.then(addFallbackTexts);
  // Who was signed in already is on another page now: nothing typed stays behind.
  void afterFirstScreen.then(() => {
    if (!window.location.pathname.startsWith("/auth/login"))
      document.getElementById("loader")?.replaceChildren();
  });
  const allRoutes = (isSignIn ? afterFirstScreen : Promise.resolve())
    .then(bringAllRoutes)
    .then(() => isSignIn && prepareHome(router))
    .catch(
      // They are asked for again when an address needs them, and the screen says what is wrong.
      (error: unknown) => console.warn("No routes yet:", error),
    );
  if (!isSignIn) await allRoutes;
  // The first screen's code is on its way before anything is drawn.
  for (const route of matchedRoutes()) router.loadRouteChunk(route)?.catch(() => undefined);
  // Nothing may take the drawn form's place before the live one can.
  if (isSignIn) await texts;
  await nextTask();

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
else void start();
