/*
 * Puts together the orders page: search field, filters, chips and one of two lists. The address
 * holds the search in force, and `text` holds what stands in the field. Typing reaches the address
 * after a pause, or at once with Enter, and the address then decides whether the grouped list or
 * the search results are shown. Back and Forward take the other way, from the address into the
 * field.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { SupportWords } from "../../../frame/support/SupportWords";
import { IconButton } from "../../../ui/controls/IconButton";
import { Alert } from "../../../ui/feedback/Alert";
import { TextField } from "../../../ui/forms/TextField";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { PageTitle } from "../../../ui/text/PageTitle";
import { Translation } from "../../../ui/text/Translation";
import { OrdersAppdragDisclaimer } from "./OrdersAppdragDisclaimer";
import { OrdersFilterChips } from "./OrdersFilterChips";
import { OrdersFilters } from "./OrdersFilters";
import { OrdersGroupedList } from "./OrdersGroupedList";
import { OrdersSearchPage } from "./OrdersSearchPage";
import { useOrdersSearch } from "./useOrdersSearch";

/** What a person has bought, also when the account is suspended. */
export const OrdersPage = ({ isSuspended }: { isSuspended: boolean }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components" });
  const { track } = useTracking();
  const client = useApolloClient();
  const isWide = useMediaWidth("tablet");
  const { params, go } = useOrdersSearch(isSuspended);
  const applied = params.search ?? "";
  const [text, setText] = useState(applied);
  // The last text that this field itself has searched for.
  const [sent, setSent] = useState(applied);
  // The address value of the last render, kept to notice a change. `sent` tells whether that
  // change came from this field.
  const [seen, setSeen] = useState(applied);
  useTrackOnMount("u_orders_orders-page_view");

  // Say "ab" was sent and the person has typed on to "abc" when the address becomes "ab". It
  // equals `sent`, so the field keeps "abc". If Back brings "x" instead, the field takes "x".
  if (seen !== applied) {
    setSeen(applied);
    // Back and Forward bring another search: the field must not contradict the results.
    if (applied !== sent) {
      setSent(applied);
      setText(applied);
    }
  }

  // Waits for 500 ms without typing, so that a word doesn't become a navigation per letter.
  const search = useDebouncedCallback((typed: string) => {
    // Must be set with the navigation: otherwise the new address would look foreign and overwrite
    // letters typed since.
    setSent(typed);
    // An emptied field replaces the history entry, while a search with words adds one that Back
    // can return to.
    if (!typed) return void go({ ...params, search: undefined }, { replace: true });
    track("u_orders_searchbar_search");
    return void go({ ...params, search: typed });
  }, 500);

  const clear = () => {
    // A search still waiting would otherwise run after the clearing and bring the old words back.
    search.cancel();
    setText("");
    setSent("");
    void go({ ...params, search: undefined });
  };

  const refresh = async () => {
    // Takes `text` and not `applied`, so words still waiting out the pause are searched too. An
    // empty field removes the search from the address.
    await go({ ...params, search: text || undefined });
    // The address is mostly the same: only this brings news.
    refetchShown(client, ["OrdersPage", "OrderItems", "OrdersSearchPage"]);
  };

  // A search of only spaces counts as none, so it leaves the grouped list in place and shows no
  // clear button.
  const hasSearch = applied.trim() !== "";
  // One filter is enough to leave the grouped list. The results are keyed by the params, so any
  // change of them mounts a fresh search page that begins with its first rows.
  const isFiltering = Boolean(params.product?.length) || params.status !== undefined || hasSearch;
  const title = t("OrdersPage.title");

  return (
    <>
      <title>{`${title} · Plenvo`}</title>
      {!isWide && (
        <MobileAppHeader title={title} backTo={isSuspended ? "/suspended/hub" : "/hub"} />
      )}
      <PullToRefresh onRefresh={refresh}>
        <PageColumn>
          {isWide && <PageTitle title={title} />}
          <Alert color="primary">
            <Translation
              i18nKey="orders-v2:components.OrdersPage.help"
              components={{
                1: <SupportWords onPress={() => track("u_orders_my-orders-support-link_click")} />,
              }}
            />
          </Alert>
          <div className="flex items-center gap-3">
            <TextField
              value={text}
              placeholder={t("OrdersSearchPage.search.placeholder")}
              aria-label={t("OrdersSearchPage.search.placeholder")}
              enterKeyHint="search"
              decoratorLeft="SearchOutline"
              decoratorRight={
                hasSearch ? (
                  <IconButton
                    icon="CrossOutline"
                    size="small"
                    label={t("OrdersSearchPage.search.clear")}
                    onClick={clear}
                  />
                ) : undefined
              }
              onChange={(event) => {
                setText(event.target.value);
                search(event.target.value);
              }}
              onKeyDown={(event) => {
                // Enter runs the waiting search now instead of after the pause.
                if (event.key === "Enter") search.flush();
              }}
            />
            <OrdersFilters isSuspended={isSuspended} />
          </div>
          <OrdersFilterChips isSuspended={isSuspended} />
          {isFiltering ? (
            <OrdersSearchPage key={JSON.stringify(params)} initialParams={params} />
          ) : (
            <OrdersGroupedList />
          )}
          <OrdersAppdragDisclaimer />
        </PageColumn>
      </PullToRefresh>
    </>
  );
};
