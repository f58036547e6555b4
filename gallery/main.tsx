import { ApolloProvider } from "@apollo/client/react";
import { createRootRoute, createRouter, RouterProvider } from "@tanstack/react-router";
import { StrictMode, Suspense } from "react";
import { createRoot } from "react-dom/client";
import { graphqlClient } from "../core/graphql/client";
import { i18nSetup } from "../core/i18n/setup";
import { setThemePrimaryColor } from "../ui/theme/setThemePrimaryColor";
import "../ui/theme/styles.css";
import "../ui/theme/utilities.css";
import { Gallery } from "./Gallery";

// Only development knows this page: /gallery?section=Buttons&color=%23212A85
const color = new URLSearchParams(window.location.search).get("color");
if (color) setThemePrimaryColor(color);

// Navigation widgets need a router; every address shows the gallery.
const rootRoute = createRootRoute({ component: Gallery, notFoundComponent: () => null });
const router = createRouter({ routeTree: rootRoute });

await i18nSetup();
createRoot(document.getElementById("root")!).render(
  <StrictMode>
    <Suspense>
      <ApolloProvider client={graphqlClient}>
        <RouterProvider router={router as never} />
      </ApolloProvider>
    </Suspense>
  </StrictMode>,
);
