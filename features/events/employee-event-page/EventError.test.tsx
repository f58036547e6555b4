// @vitest-environment happy-dom
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import {
  createMemoryHistory,
  createRootRoute,
  createRoute,
  createRouter,
  RouterProvider,
} from "@tanstack/react-router";
import { render, screen, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { EventError } from "./EventError";

/**
 * Opens a route whose loader throws a GraphQL error with the given code, so that the router itself
 * renders EventError. The returned history tells where the person ended up.
 */
const openFailing = (code: string) => {
  const root = createRootRoute();
  const event = createRoute({
    getParentRoute: () => root,
    path: "/gathering/lost",
    loader: () => {
      throw new CombinedGraphQLErrors({ errors: [{ message: code, extensions: { code } }] });
    },
    errorComponent: ({ error }) => <EventError error={error} backTo="/gathering/dashboard" />,
  });
  const list = createRoute({
    getParentRoute: () => root,
    path: "/gathering/dashboard",
    component: () => <p>All events</p>,
  });
  const history = createMemoryHistory({ initialEntries: ["/gathering/lost"] });
  render(
    <RouterProvider
      router={createRouter({ routeTree: root.addChildren([event, list]), history }) as never}
    />,
  );
  return history;
};

test("an event that is missing says so; any other failure leads back to the events", async () => {
  // Keeps what the failing loads log as errors out of the test output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  const stays = openFailing("entity/not-found");
  await screen.findByRole("heading");
  expect(stays.location.pathname).toBe("/gathering/lost");

  // The first router is still on the page, but it stayed on the missing event, so the list can
  // only come from this one.
  const leaves = openFailing("internal");
  await screen.findByText("All events");
  await waitFor(() => expect(leaves.location.pathname).toBe("/gathering/dashboard"));
  // The failed page was replaced: a pushed entry would make the length 2.
  expect(leaves.length).toBe(1);
});
