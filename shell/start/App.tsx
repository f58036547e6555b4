import { ApolloProvider } from "@apollo/client/react";
import type { AnyRouter } from "@tanstack/react-router";
import { Suspense } from "react";
import { graphqlClient } from "../../core/graphql/client";
import { PageLoader } from "../../ui/feedback/PageLoader";
import { AppRouter } from "./AppRouter";

/** Everything that lives as long as the page, around the routes. */
export const App = ({ router }: { router: AnyRouter }) => (
  <Suspense fallback={<PageLoader />}>
    <ApolloProvider client={graphqlClient}>
      <AppRouter router={router} />
    </ApolloProvider>
  </Suspense>
);
