/*
 * Draws one suggested campaign as a row of the suggestions grid: picture, highlighted name,
 * categories, offer types and a heart. The link in the name is stretched over the row, so a press
 * nearly anywhere opens the campaign, while the heart lies above it and handles its own presses.
 * The row holds no state: the highlight, the favourite mark and the reaction to a click come from
 * the list around it.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Text } from "../../../ui/text/Text";
import { TextHighlighter } from "../../../ui/text/TextHighlighter";
import { OfferTypeBadge } from "../campaign-cards/OfferTypeBadge";
import { sortOfferTypes } from "../campaign-cards/sortOfferTypes";
import { FavoriteBadge } from "../favourites/FavoriteBadge";
import { FavoriteOrigin } from "../favourites/favouriteOrigins";
import { stripAccents } from "../../../core/texts/stripAccents";
import type { Suggestion } from "./useSuggestions";

/**
 * How many categories are named before the rest are summed up as a number.
 */
const suggestionCategoryCount = 2;

interface CatalogSearchSuggestionEntryProps extends Suggestion {
  /**
   * Becomes the id of the row's element, by which the list finds it to scroll it into view. It
   * must therefore be the same id that the list uses for the highlight.
   */
  id: string;
  /**
   * Split at white space to mark the words in the name: " summer  sale " marks "summer" and
   * "sale". Accents are stripped for the comparison, so "cafe" also matches "café".
   */
  inputValue: string;
  queryID: string | undefined;
  /**
   * Given apart from the suggestion itself, since the list looks it up in its set of favourites.
   */
  isFavorite: boolean;
  isHighlighted: boolean;
  /**
   * Runs beside the link's own navigation, so it must not navigate as well.
   */
  onClickCampaign: () => void;
}

export const CatalogSearchSuggestionEntry = ({
  id,
  objectID,
  name,
  campaignThumbnailUrl,
  types,
  categories,
  inputValue,
  queryID,
  isFavorite,
  isHighlighted,
  onClickCampaign,
}: CatalogSearchSuggestionEntryProps) => {
  const { t } = useTranslation("core");
  const texts = "components.CatalogSearchBar.suggestions.entry";
  // With 5 categories two are named and 3 are counted as extra. With one category this is -1, and
  // with two it is 0; both leave the extra part out.
  const otherCategories = categories.length - suggestionCategoryCount;
  // The row is relative because the link's after element is positioned against it to cover it. The
  // heart needs its z-10 to stay above that cover, or presses on it would open the campaign. On
  // wider screens the heart of a campaign that is no favourite appears when the row is hovered or
  // has the focus within. The types are copied before they are sorted, so the suggestion's own
  // array can't be reordered.
  return (
    <div
      id={id}
      // No table: its rows flow as blocks.
      role="row"
      tabIndex={-1}
      aria-selected={isHighlighted}
      className={cn(
        "group relative scroll-my-2 rounded-lg hover:bg-neutral-lightest",
        isHighlighted && "bg-neutral-lighter outline-2 -outline-offset-2 outline-neutral-darkest",
      )}
    >
      <div role="gridcell" className="flex items-center gap-3 p-2 pr-12 md:pr-2">
        <FallbackImage
          src={campaignThumbnailUrl || "/placeholder.svg"}
          fallbackSrc="/placeholder.svg"
          className="size-16 shrink-0 rounded-md md:size-12"
        />
        <div className="flex min-w-0 flex-1 flex-col gap-x-4 gap-y-0.5 md:flex-row md:items-center">
          <div className="min-w-0 flex-1">
            <div className="flex min-h-7 items-center gap-1">
              <Link
                to="/explore/$campaignId"
                params={{ campaignId: objectID }}
                search={{ queryID }}
                onClick={onClickCampaign}
                className="line-clamp-2 font-semibold wrap-anywhere md:line-clamp-1 after:absolute after:inset-0 after:rounded-lg"
              >
                <TextHighlighter
                  text={name}
                  words={inputValue.trim().split(/\s+/)}
                  normalise={stripAccents}
                />
              </Link>
              <FavoriteBadge
                variant="ghost"
                isFavorite={isFavorite}
                campaignId={objectID}
                campaignName={name}
                queryID={queryID}
                pageTrackingValue={FavoriteOrigin.suggestionsDropdown}
                className={cn(
                  "z-10 max-md:absolute max-md:top-1/2 max-md:right-2 max-md:-translate-y-1/2 md:size-7",
                  !isFavorite &&
                    "md:opacity-0 md:group-focus-within:opacity-100 md:group-hover:opacity-100",
                )}
              />
            </div>
            {categories.length > 0 && (
              <Text type="caption" className="truncate text-neutral-dark">
                {t(`${texts}.from`)}
                {categories.slice(0, suggestionCategoryCount).join(", ")}
                {otherCategories > 0 && t(`${texts}.extra`, { count: otherCategories })}
              </Text>
            )}
          </div>
          <div className="flex flex-wrap gap-1">
            {sortOfferTypes([...types]).map((type) => (
              <OfferTypeBadge key={type} type={type} color="neutral" variant="ghost" />
            ))}
          </div>
        </div>
      </div>
    </div>
  );
};
