import { ApolloProvider } from "@apollo/client/react";
import { createRouter, RouterProvider } from "@tanstack/react-router";
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { graphqlClient } from "./core/graphql/client";
import { i18nSetup } from "./core/i18n/setup";
import { routeTree } from "./routeTree.gen";
import "./ui/theme/styles.css";

const router = createRouter({ routeTree, context: { graphqlClient }, defaultPreload: false });

declare module "@tanstack/react-router" {
  interface Register {
    router: typeof router;
  }
}

await i18nSetup();
createRoot(document.getElementById("root")!).render(
  <StrictMode>
    <ApolloProvider client={graphqlClient}>
      <RouterProvider router={router} />
    </ApolloProvider>
  </StrictMode>,
);
