// @vitest-environment happy-dom
import {
  createMemoryHistory,
  createRootRoute,
  createRoute,
  createRouter,
  Outlet,
  RouterProvider,
} from "@tanstack/react-router";
import { cleanup, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { ReactNode } from "react";
import { afterEach, beforeAll, expect, test } from "vitest";
import { BreadcrumbNav } from "./BreadcrumbNav";
import { RouteLeaveModalWarning } from "./RouteLeaveModalWarning";

// On a busy machine the first load takes longer than a test waits.
beforeAll(() => import("../overlays/DialogPanel"));
// Unmounts what a test rendered, or the next one could find its buttons and texts.
afterEach(cleanup);

/**
 * Renders the content in the root route, above the page, so it stays mounted while the router goes
 * from one page to the other. It returns only when the first page is visible, as the router loads
 * asynchronously.
 */
const showAt = async (address: string, content: ReactNode) => {
  const root = createRootRoute({
    component: () => (
      <>
        {content}
        <Outlet />
      </>
    ),
  });
  // Each page shows its own path as its text, so finding "/list" on the screen proves that the
  // navigation went through.
  const pages = ["/form", "/list"].map((path) =>
    createRoute({ getParentRoute: () => root, path, component: () => <p>{path}</p> }),
  );
  const router = createRouter({
    routeTree: root.addChildren(pages),
    history: createMemoryHistory({ initialEntries: [address] }),
  });
  render(<RouterProvider router={router as never} />);
  await screen.findByText(address);
  return router;
};

test("leaving a form is asked each time, until the answer is yes", async () => {
  const router = await showAt(
    "/form",
    <RouteLeaveModalWarning shouldPrompt title="Leave?" cancelText="Stay" confirmText="Go" />,
  );
  const leave = async () => {
    // Not awaited: the navigation stays pending while the question is open, and waiting for it
    // would keep the test from ever reaching the button.
    void router.navigate({ href: "/list" });
    return screen.findByRole("button", { name: "Go" });
  };
  const closed = () => waitFor(() => expect(screen.queryByText("Leave?")).toBeNull());

  // Two refusals in different ways, by Escape and by the button. The second question can open only
  // if the first refusal ended the navigation it held.
  await leave();
  await userEvent.keyboard("{Escape}");
  await closed();
  await leave();
  await userEvent.click(screen.getByRole("button", { name: "Stay" }));
  await closed();
  expect(router.state.location.pathname).toBe("/form");

  // The third attempt is the one that is confirmed, so earlier refusals must not block it.
  await userEvent.click(await leave());
  await screen.findByText("/list");
});

test("a parent page is a link with a separator after it, the current page stands alone", async () => {
  await showAt(
    "/form",
    <BreadcrumbNav
      className="mb-10"
      breadcrumb={[{ label: "Events", link: { to: "." } }, { label: "Party" }]}
    />,
  );
  const trail = screen.getByRole("navigation");
  // The empty text in the middle is the separator, a list item of its own.
  expect(Array.from(trail.querySelectorAll("li"), (item) => item.textContent)).toEqual([
    "Events",
    "",
    "Party",
  ]);
  expect(screen.getByText("Party").getAttribute("aria-current")).toBe("page");
  expect(trail.className).toBe("mb-4");
});
