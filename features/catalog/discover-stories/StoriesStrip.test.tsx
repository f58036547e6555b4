// @vitest-environment happy-dom
import {
  createMemoryHistory,
  createRootRoute,
  createRouter,
  RouterContextProvider,
} from "@tanstack/react-router";
import { act, cleanup, render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { analyticsInstance } from "../../../core/analytics/useTracking";
import { AuthenticatedLayoutContext } from "../../../frame/layout/AuthenticatedLayoutContext";
import { StoriesStrip } from "./StoriesStrip";

/** Behaves as the service's element does: it starts once, and an open story leaves the element. */
class StandIn extends HTMLElement {
  static latest: StandIn;
  listeners: Record<string, (story?: object) => void> = {};
  options: object | undefined;
  isOpen = false;
  on(name: string, listener: (story?: object) => void) {
    this.listeners[name] = listener;
  }
  init(options: object) {
    if (!this.isConnected || this.options) throw new Error("started too early, or twice");
    this.options = options;
    StandIn.latest = this;
  }
  close() {
    this.isOpen = false;
  }
  tell(name: string, story?: object) {
    act(() => this.listeners[name]!(story));
  }
}

const scripts = () => [...document.querySelectorAll<HTMLScriptElement>("script[custom-element]")];
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));
const arrive = async (event: "load" | "error") => {
  scripts().at(-1)!.dispatchEvent(new Event(event));
  await settle();
};

const history = createMemoryHistory({ initialEntries: ["/home", "/discover"] });
const router = createRouter({ routeTree: createRootRoute(), history });
const account = {
  viewer: {},
  company: { id: "acme", featureConfig: { identityCustomisation: { colorPrimary: "#123456" } } },
} as never;
const strip = (language: string) => (
  <RouterContextProvider router={router}>
    <AuthenticatedLayoutContext value={account}>
      <StoriesStrip token="key" language={language} />
    </AuthenticatedLayoutContext>
  </RouterContextProvider>
);

const track = vi.spyOn(analyticsInstance, "trackEvent").mockImplementation(() => {});
const openTab = vi.fn();

beforeEach(() => {
  // Nothing leaves the test: neither the script's request nor a new tab.
  const append = document.head.append.bind(document.head);
  vi.spyOn(document.head, "append").mockImplementation((...nodes) => {
    for (const node of nodes) if (node instanceof HTMLScriptElement) node.type = "text/plain";
    append(...nodes);
  });
  vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(function click(
    this: HTMLAnchorElement,
  ) {
    openTab(this.href);
  });
});
afterEach(cleanup);

test("without its script the strip gives its place back, and the next visit tries again", async () => {
  const { container, unmount } = render(strip("fr"));
  expect(container.querySelectorAll(".size-\\[70px\\]")).toHaveLength(4);
  await arrive("error");
  expect(container.firstElementChild?.classList).toContain("hidden");
  unmount();

  render(strip("fr"));
  expect(scripts()).toHaveLength(1);
  customElements.define("storyly-web", StandIn);
  await arrive("load");
  expect(StandIn.latest.options).toMatchObject({
    token: "key",
    segments: ["fr", "acme", "development"],
    props: { storyGroupIconBorderColorNotSeen: ["#123456"], storyGroupMarginHorizontal: 0 },
  });
});

test("stories show once they are there, tell what is seen, and lead on", async () => {
  const { container, rerender, unmount } = render(strip("fr"));
  await settle();
  const first = StandIn.latest;
  expect(first.parentElement?.classList).toContain("invisible");
  first.tell("loaded");
  expect(first.parentElement?.classList).not.toContain("invisible");
  expect(container.querySelector(".size-\\[70px\\]")).toBeNull();

  first.tell("storyViewed", { story_id: 7, group: { group_id: 3 } });
  expect(track.mock.lastCall?.slice(0, 2)).toEqual([
    "u_catalog_discover-page_storyly_viewed",
    { story_id: "7", group_id: "3" },
  ]);

  first.isOpen = true;
  first.tell("actionClicked", { id: 7, group_id: 3, name: "Noël", actionUrl: null });
  expect(track.mock.lastCall?.slice(0, 2)).toEqual([
    "u_catalog_discover-page_storyly_action_clicked",
    {
      story_id: "7",
      group_id: "3",
      story_action_url: "",
      story_name: "Noël",
      story_seen: false,
      story_title: "",
    },
  ]);
  first.tell("actionClicked", { actionUrl: "https://shop.example/a" });
  expect(openTab.mock.calls).toEqual([["https://shop.example/a"]]);
  expect(history.location.href).toBe("/discover");
  expect(first.isOpen).toBe(true);

  first.tell("actionClicked", { actionUrl: "http://localhost:3000/catalog?q=shoes#top" });
  expect(first.isOpen).toBe(false);
  expect(history.location.href).toBe("/catalog?q=shoes#top");
  history.back();
  expect(history.location.href).toBe("/home");

  // Another language needs another element; an open story doesn't outlive its page.
  rerender(strip("en"));
  await settle();
  expect(StandIn.latest).not.toBe(first);
  expect(first.isConnected).toBe(false);
  StandIn.latest.isOpen = true;
  StandIn.latest.tell("noStoryGroup");
  expect(container.firstElementChild?.classList).toContain("hidden");
  unmount();
  expect(StandIn.latest.isOpen).toBe(false);
});
