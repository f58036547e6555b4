// @vitest-environment happy-dom
import {
  createMemoryHistory,
  createRootRoute,
  createRoute,
  createRouter,
  RouterProvider,
} from "@tanstack/react-router";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { useNavigate } from "./useNavigate";

afterEach(cleanup);

/** An event's page whose form asks in a dialog; "/slow" never finishes loading. */
const openEvent = async () => {
  let answer = () => {};
  const sent = new Promise<void>((resolve) => (answer = resolve));
  const Dialog = ({ onConfirm }: { onConfirm: () => void }) => {
    const navigate = useNavigate();
    const save = async () => {
      onConfirm();
      await sent;
      await navigate({ to: "/home" });
    };
    return <button onClick={() => void save()}>Save</button>;
  };
  const Event = () => {
    const navigate = useNavigate();
    const [isOpen, setIsOpen] = useState(true);
    return (
      <>
        {isOpen && <Dialog onConfirm={() => setIsOpen(false)} />}
        <button onClick={() => void navigate({ to: "/account" })}>Cancel</button>
      </>
    );
  };
  const root = createRootRoute();
  const event = createRoute({ getParentRoute: () => root, path: "/event/$id", component: Event });
  const slow = createRoute({
    getParentRoute: () => root,
    path: "/slow",
    loader: () => new Promise(() => {}),
  });
  const others = ["/account", "/home"].map((path) =>
    createRoute({ getParentRoute: () => root, path, component: () => path }),
  );
  const history = createMemoryHistory({ initialEntries: ["/event/1"] });
  const router = createRouter({ routeTree: root.addChildren([event, slow, ...others]), history });
  render(<RouterProvider router={router as never} />);
  fireEvent.click(await screen.findByText("Save"));
  return {
    go: async (href: string) => {
      await act(async () => {
        history.push(href);
        await new Promise((resolve) => setTimeout(resolve, 20));
      });
    },
    receive: () => act(async () => answer()),
    path: () => history.location.pathname,
  };
};

test.each([
  ["stays, while the dialog closes", [], "/home"],
  ["turns to another tab of the page", ["/event/1?tab=people"], "/home"],
  ["opens another event in the same form", ["/event/2"], "/event/2"],
  ["leaves and begins anew", ["/account", "/event/1"], "/event/1"],
  ["waits for a page that still loads", ["/slow"], "/slow"],
])("a late answer, when the person %s", async (_name, visited, expected) => {
  const page = await openEvent();
  for (const href of visited) await page.go(href);
  await page.receive();
  expect(page.path()).toBe(expected);
});

test("a press on a page that is being left still leads where it says", async () => {
  const page = await openEvent();
  await page.go("/slow");
  await act(async () => void fireEvent.click(screen.getByText("Cancel")));
  expect(page.path()).toBe("/account");
  await page.receive();
  expect(page.path()).toBe("/account");
});
