/*
 * Shows the suggestions for a text with a link to all results below them, and reports what is
 * chosen. useSuggestions supplies the rows, the hit count, the favourites and the state of the
 * search. A row can be chosen in two ways that meet in choose: by its link, which navigates by
 * itself, or by the keyboard, where the navigation is done here. The highlight is owned by the
 * parent, since the field beside the panel has to announce it, and useSuggestionKeys moves it
 * through onHighlight.
 */
import { useRouterState, useSearch } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { CatalogEmptyState } from "../catalogue-search-query/CatalogEmptyState";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { CatalogSearchSuggestionEntry } from "./CatalogSearchSuggestionEntry";
import { searchedPlace } from "./searchedPlace";
import { SuggestionsSkeleton } from "./SuggestionsSkeleton";
import { useSuggestionKeys } from "./useSuggestionKeys";
import { useSuggestions, type Suggestion } from "./useSuggestions";
import { useTrackSearch } from "./useTrackSearch";

interface CatalogSearchSuggestionsProps {
  /** Names the grid, and the rows with a campaign's id after it. */
  id: string;
  q: string;
  /** The row that the arrow keys have reached. The field beside it announces it. */
  highlightedId: string | undefined;
  onHighlight: (id: string) => void;
  /** Called when the panel has sent the person somewhere. */
  onClose: () => void;
  className?: string;
}

export const CatalogSearchSuggestions = ({
  id,
  q,
  highlightedId,
  onHighlight,
  onClose,
  className,
}: CatalogSearchSuggestionsProps) => {
  const { t } = useTranslation("core");
  const texts = "components.CatalogSearchBar.suggestions";
  const navigate = useNavigate();
  // Not strict, because the panel can be open on any route; a parameter such as show_map may then
  // be missing.
  const search = useSearch({ strict: false });
  // Selecting just this boolean spares the panel a new render for every other change of the
  // router's state.
  const isMoving = useRouterState({ select: ({ status }) => status === "pending" });
  const { track } = useTracking();
  const trackSearch = useTrackSearch();
  const { clickedObjectIds } = useSearchInsights();
  const { suggestions, nbHits, queryID, hasFailed, isSearching, text, favorites, retry } =
    useSuggestions(q);
  // With the grid id "s" and the campaign "42" this gives "s-42". The keys, the highlight and the
  // row elements must all use it, as they are compared with each other.
  const rowId = ({ objectID }: Suggestion) => `${id}-${objectID}`;
  // A page that is still on its way counts as busy too, so the loader also shows after a link was
  // pressed.
  const isBusy = isSearching || isMoving;

  // Reports the choice and closes the panel, but doesn't navigate. The queryID and the position
  // tie the click to the search answer that showed the row.
  const choose = ({ objectID, position }: Suggestion, keyword: string) => {
    trackSearch(keyword, "suggestion");
    clickedObjectIds({
      eventName: "Suggestion Clicked",
      objectIDs: [objectID],
      queryID,
      positions: [position],
    });
    onClose();
  };

  useSuggestionKeys({
    ids: suggestions.map(rowId),
    highlighted: highlightedId,
    onHighlight: (next) => {
      onHighlight(next);
      // The focus stays in the field, so the browser doesn't scroll by itself. With "nearest" a
      // row that is in view already doesn't move.
      document.getElementById(next)?.scrollIntoView({ block: "nearest" });
    },
    onChoose: (chosen) => {
      const suggestion = suggestions.find((other) => rowId(other) === chosen);
      // The rows may have been replaced since the highlight was set; an id that is no longer among
      // them does nothing.
      if (!suggestion) return;
      choose(suggestion, "");
      void navigate({
        to: "/explore/$campaignId",
        params: { campaignId: suggestion.objectID },
        search: { queryID },
      });
    },
  });

  // Runs on the click of the link below, which does the navigating itself.
  const seeAll = () => {
    onClose();
    clickedObjectIds({
      eventName: "See All Results Clicked",
      objectIDs: suggestions.map(({ objectID }) => objectID),
      positions: suggestions.map(({ position }) => position),
      queryID,
    });
    // Tracked when a finished search found nothing, not while one is running or after one has
    // failed.
    if (!isSearching && !hasFailed && !suggestions.length)
      track("u_catalog_noresults-seeall-button_click", { search_keyword: q });
  };

  const results = () => {
    // While a retry runs the error gives way to the skeleton or to the rows that are still known.
    if (hasFailed && !isBusy)
      return <QueryError size="small" title={t(`${texts}.error`)} onRetry={retry} />;
    // Known suggestions stay while the next ones come, so that typing on doesn't make them flicker.
    if (!suggestions.length)
      return isBusy ? <SuggestionsSkeleton /> : <CatalogEmptyState search={text} />;
    // A click passes q on as the keyword, whereas the words marked in the name come from the text
    // that useSuggestions returns.
    return suggestions.map((suggestion) => (
      <CatalogSearchSuggestionEntry
        key={suggestion.objectID}
        {...suggestion}
        id={rowId(suggestion)}
        inputValue={text}
        queryID={queryID}
        isFavorite={favorites.has(suggestion.objectID)}
        isHighlighted={rowId(suggestion) === highlightedId}
        onClickCampaign={() => choose(suggestion, q)}
      />
    ));
  };

  // The container is a grid just while it has rows: a skeleton, an error or the empty state would
  // make no sense in that role.
  const hasHits = suggestions.length > 0;
  // All offers are then promised: the same text would only find nothing once more.
  const foundNothing = !isBusy && !hasFailed && !hasHits;
  // The hidden output is emptied while a search runs and filled when it ends, so that screen
  // readers announce the count. The link carries q unless nothing was found, and the searched
  // place is added when the address has show_map, so a search made from the map keeps its place.
  return (
    <section aria-busy={isBusy} className={cn("flex flex-col bg-white", className)}>
      <div className="flex h-10 shrink-0 items-center justify-between px-4 pt-2">
        <Text type="caption" as="h2" semibold className="text-neutral-medium">
          {t(`${texts}.title`)}
        </Text>
        <output className="sr-only">
          {!isBusy && !hasFailed && `${t(`${texts}.title`)}: ${nbHits}`}
        </output>
        {isBusy && <Loader size="small" />}
      </div>
      <div
        id={id}
        {...(hasHits && { role: "grid", "aria-label": t(`${texts}.title`) })}
        className={cn(
          "min-h-0 flex-1 overflow-y-auto px-2 transition-opacity",
          hasHits && isBusy && "opacity-60",
        )}
      >
        {results()}
      </div>
      <div className="shrink-0 p-3">
        <ButtonLink
          to="/catalog"
          replace
          search={{
            ...(!foundNothing && { q }),
            ...(search.show_map !== undefined && searchedPlace(search)),
          }}
          onClick={seeAll}
          fluid
          variant={hasHits ? "plain" : "stroke"}
          iconRight={hasHits ? "SearchOutline" : "ArrowRightOutline"}
        >
          {hasHits ? t(`${texts}.seeAllResults`, { count: nbHits }) : t(`${texts}.seeAllPerks`)}
        </ButtonLink>
      </div>
    </section>
  );
};
