/*
 * Starts the gallery as a page of its own. It applies a colour from the address if there is one,
 * waits for the translation setup, then draws the gallery inside the providers for texts, queries
 * and routing.
 */
import { ApolloProvider } from "@apollo/client/react";
import { createRootRoute, createRouter, RouterProvider } from "@tanstack/react-router";
import i18next from "i18next";
import { StrictMode, Suspense } from "react";
import { createRoot } from "react-dom/client";
import { graphqlClient } from "../core/graphql/client";
import { LocalizationProvider } from "../core/i18n/LocalizationProvider";
import { i18nSetup } from "../core/i18n/setup";
import { setThemePrimaryColor } from "../ui/theme/setThemePrimaryColor";
import "../ui/theme/styles.css";
import "../ui/theme/utilities.css";
import { Gallery } from "./Gallery";

// Only development knows this page: /gallery?section=Buttons&color=%23212A85
const color = new URLSearchParams(window.location.search).get("color");
// The # of a colour must be written %23 in the address: a bare one would begin the fragment and
// never reach the search parameters.
if (color) setThemePrimaryColor(color);

// Navigation widgets need a router; every address shows the gallery.
const rootRoute = createRootRoute({ component: Gallery, notFoundComponent: () => null });
const router = createRouter({ routeTree: rootRoute });

// Awaited before the first render, so that no component asks for its texts before the setup is
// through.
await i18nSetup();
createRoot(document.getElementById("root")!).render(
  <StrictMode>
    <Suspense>
      <LocalizationProvider i18n={i18next}>
        <ApolloProvider client={graphqlClient}>
          <RouterProvider router={router as never} />
        </ApolloProvider>
      </LocalizationProvider>
    </Suspense>
  </StrictMode>,
);
