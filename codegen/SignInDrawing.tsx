/*
 * Renders the sign-in to static markup outside a browser, using the app's own routes and a history
 * held in memory. It sets the texts, loads the route, then renders.
 */
import { ApolloProvider } from "@apollo/client/react";
import { createMemoryHistory, createRouter, RouterProvider } from "@tanstack/react-router";
import i18next from "i18next";
import { renderToStaticMarkup } from "react-dom/server";
import { initReactI18next } from "react-i18next";
import { graphqlClient } from "../core/graphql/client";
import { toRouterContext } from "../frame/session/routerContext";
import { firstRoutes } from "../routes/-firstRoutes";

/** The sign-in as its routes draw it for a visitor with these texts. */
export const drawSignIn = async (language: string, texts: Record<string, object>) => {
  // The i18next instance is shared, so languages must be drawn one after the other.
  await i18next
    .use(initReactI18next)
    .init({ lng: language, resources: { [language]: texts }, fallbackLng: false });
  let failure: unknown;
  const router = createRouter({
    routeTree: firstRoutes(async () => undefined),
    context: toRouterContext(graphqlClient),
    // Keeps the error, which would otherwise end up as an empty page, to be thrown as the cause
    // below.
    defaultErrorComponent: ({ error }) => {
      failure = error;
      return null;
    },
    history: createMemoryHistory({ initialEntries: ["/auth/login"] }),
  });
  // Static rendering can't wait, so the route has to be loaded first.
  await router.load();
  const markup = renderToStaticMarkup(
    <ApolloProvider client={graphqlClient}>
      <RouterProvider router={router} />
    </ApolloProvider>,
  );
  if (failure || !markup.includes("<form"))
    throw new Error("The sign-in can't be drawn", { cause: failure });
  return markup;
};
