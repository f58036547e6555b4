// @vitest-environment happy-dom
import { ApolloProvider } from "@apollo/client/react";
import { createRootRoute, createRoute, createRouter } from "@tanstack/react-router";
import { act, render, screen, waitFor } from "@testing-library/react";
import { useEffect } from "react";
import { expect, test, vi } from "vitest";
import { createGraphqlClient } from "../../core/graphql/client";
import { AppRouter } from "./AppRouter";

/**
 * A complete answer about a visitor who isn't signed in: a null viewer still counts as an answer.
 */
const answer = {
  data: {
    viewer: null,
    viewerIntercomHash: null,
    viewerIsImpersonated: false,
    userAlgoliaSecuredKeyAPi: null,
    campaignIndexesName: [],
  },
};

// The failure row leaves no earlier data to fall back on, so there the screen stays only because
// the first query has settled once.
test.each([
  ["an answer", () => Response.json(answer)],
  ["a failure", () => new Response("", { status: 500 })],
])("after %s, the screens outlive every later refetch", async (_name, first) => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  // Holds the resolver of the latest request, so the test decides when each answer arrives and can
  // look at the page in between.
  let respond = (_response: Response) => {};
  const fetch = vi.fn(() => new Promise<Response>((resolve) => (respond = resolve)));
  const client = createGraphqlClient(fetch);
  // Counts mounts: had the refetch taken the router away and brought it back, this would be called
  // twice.
  const mounted = vi.fn();
  const Screen = () => {
    useEffect(mounted, []);
    return <p>screen</p>;
  };
  const root = createRootRoute();
  const start = createRoute({ getParentRoute: () => root, path: "/", component: Screen });
  const router = createRouter({ routeTree: root.addChildren([start]) });
  const { unmount } = render(
    <ApolloProvider client={client}>
      <AppRouter router={router} />
    </ApolloProvider>,
  );
  expect(screen.queryByText("screen")).toBeNull();
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));
  await act(async () => respond(first()));
  await screen.findByText("screen");

  // The promise of resetStore waits for the refetch, which is answered only further down. Awaiting
  // it here would never end, so it is dropped.
  await act(async () => void client.resetStore());
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  // The second request is still open here, the moment at which a page bound to the loading flag
  // would go blank.
  expect(screen.getByText("screen")).toBeTruthy();
  await act(async () => respond(Response.json(answer)));
  expect(screen.getByText("screen")).toBeTruthy();
  expect(mounted).toHaveBeenCalledTimes(1);
  unmount();
});
