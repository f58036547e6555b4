// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { inAppBrowser } from "../../../core/platform/inAppBrowser";
import { usePartnerPage } from "./usePartnerPage";

// Vitest hoists these mocks above the imports, so the modules under test load with the phone app's
// answer already in place.
vi.mock("../../../core/platform/isMobileNative", () => ({ isMobileNative: () => true }));
vi.mock("../../../core/platform/inAppBrowser", () => ({
  inAppBrowser: { open: vi.fn(async () => {}), close: vi.fn(async () => {}) },
}));

/**
 * Runs the hook's `open` once against a client that holds a single offer. A null `href` makes the
 * whole `url` null, which leads `findAddress` to its "Offer not found" error.
 */
const open = (href: string | null) => {
  const node = {
    __typename: "OfferUrl",
    id: "o",
    url: href && { __typename: "Url", id: "u", href },
  };
  const campaign = { __typename: "Campaign", id: "c", offersPagination: { edges: [{ node }] } };
  // A real client with a canned link lets the query and the reading of its result run as they do
  // in the app; a new one for each call keeps the two answers apart.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(
      () =>
        new Observable((observer) => {
          observer.next({ data: { catalog: { __typename: "Catalog", id: "k", campaign } } });
          observer.complete();
        }),
    ),
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const page = { campaignId: "c", offerId: "o" };
  return renderHook(() => usePartnerPage(page), { wrapper }).result.current.open();
};

test("the phone app shows the partner's page in its own window, and closes it without one", async () => {
  const openTab = vi.spyOn(window, "open");
  await open("https://partner.example/deal");
  expect(inAppBrowser.open).toHaveBeenLastCalledWith({
    url: "https://partner.example/deal",
    windowName: "CouponLinkWindow",
  });
  // Has to stand before the second `open`, which calls `close` on the same mock.
  expect(inAppBrowser.close).not.toHaveBeenCalled();

  // The rejection must reach the caller as well as close the window.
  await expect(open(null)).rejects.toThrow("Offer not found");
  expect(inAppBrowser.close).toHaveBeenCalledOnce();
  expect(openTab).not.toHaveBeenCalled();
});
