// @vitest-environment happy-dom
import { render, renderHook } from "@testing-library/react";
import i18next from "i18next";
import type { ReactNode } from "react";
import { initReactI18next } from "react-i18next";
import insights from "search-insights";
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { testSettings } from "../../../tests/testSettings";
import { AlgoliaProvider } from "./AlgoliaProvider";
import { campaignIndexForLocale } from "./campaignIndexForLocale";
import { useAlgolia } from "./AlgoliaContext";
import { searchCampaigns } from "./searchCampaigns";
import type { SearchEvent, SearchEventKind } from "./sendSearchEvent";
import { useSearchInsights } from "./useSearchInsights";

vi.mock("search-insights", () => ({ default: vi.fn() }));

const indexes = [
  { txt: "articles_en", entity: "article", locale: "en" },
  { txt: "campaigns_fr", entity: "campaign", locale: "fr" },
  { txt: "campaigns_en", entity: "campaign", locale: "en" },
];
const provider = ({ children }: { children?: ReactNode }) => (
  <AlgoliaProvider apiKey="key" campaignIndexesName={indexes}>
    {children}
  </AlgoliaProvider>
);

beforeAll(() => i18next.use(initReactI18next).init({ lng: "en", resources: { en: {}, fr: {} } }));
beforeEach(() => void vi.mocked(insights).mockClear());

test.each([
  ["en", "campaigns_en"],
  ["fr", "campaigns_fr"],
  ["de", "campaigns_fr"],
])("in %s campaigns are searched in %s", (language, name) =>
  expect(campaignIndexForLocale(indexes, language)?.txt).toBe(name),
);

test("a set-up that can't search fails at once", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const show = (apiKey: string | undefined, names: typeof indexes) => () =>
    render(
      <AlgoliaProvider apiKey={apiKey} campaignIndexesName={names}>
        -
      </AlgoliaProvider>,
    );
  expect(show(undefined, indexes)).toThrow("Algolia setup failed");
  expect(show("key", [])).toThrow("Algolia setup failed");
  expect(show("key", indexes.slice(0, 2))).toThrow("No Algolia campaign found");
  expect(() => renderHook(useAlgolia)).toThrow("within a AlgoliaProvider");
});

test("the client stays the same while the key does", () => {
  const { result, rerender } = renderHook(useAlgolia, { wrapper: provider });
  const { searchClient } = result.current;
  rerender();
  expect(result.current.searchClient).toBe(searchClient);
});

const event = { eventName: "Seen", objectIDs: ["a"], index: "other" };
test.each<[SearchEventKind, Partial<SearchEvent>, string]>([
  ["clickedObjectIds", { queryID: "q", positions: [1] }, "clickedObjectIDsAfterSearch"],
  ["clickedObjectIds", { queryID: "q" }, "clickedObjectIDs"],
  ["convertedObjectIds", { queryID: "q" }, "convertedObjectIDsAfterSearch"],
  ["convertedObjectIds", {}, "convertedObjectIDs"],
  ["addedToCartObjectIds", { queryID: "q" }, "addedToCartObjectIDsAfterSearch"],
  ["purchasedObjectIds", {}, "purchasedObjectIDs"],
])("%s with %o is sent as %s", (operation, details, method) => {
  const { result } = renderHook(useSearchInsights, { wrapper: provider });
  result.current[operation]({ ...event, ...details });
  expect(insights).toHaveBeenLastCalledWith(
    method,
    expect.objectContaining({ objectIDs: ["a"], index: "campaigns_en" }),
  );
});

test("outside the signed-in area nothing is sent", () => {
  renderHook(useSearchInsights).result.current.clickedObjectIds(event);
  expect(insights).not.toHaveBeenCalled();
});

test("without an index nobody is asked, and nothing is found", async () => {
  vi.resetModules();
  document.getElementById("settings")!.textContent = JSON.stringify({
    ...testSettings,
    APP_ALGOLIA_APP_ID: "none",
  });
  const { connectSearch } = await import("./connectSearch");
  const answer = await searchCampaigns(connectSearch("key"), "campaigns_en", {});
  expect(answer).toMatchObject({ hits: [], nbHits: 0 });
  expect(insights).toHaveBeenCalledWith("init", expect.objectContaining({ userHasOptedOut: true }));
});
