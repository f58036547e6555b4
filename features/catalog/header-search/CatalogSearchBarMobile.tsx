import { useId, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { SmartNimoButton } from "../../../frame/header/SmartNimoButton";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { IconButton } from "../../../ui/controls/IconButton";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { SearchField } from "./SearchField";
import { prepareSuggestions, SearchSuggestionsPanel } from "./SearchSuggestionsPanel";
import { useCatalogSearch } from "./useCatalogSearch";
import { isSearchable, useSearchText } from "./useSearchText";
import { useTrackSearch } from "./useTrackSearch";

interface CatalogSearchBarMobileProps {
  placeholder: string;
  defaultValue?: string;
  showSearchButton?: boolean;
  className?: string | undefined;
}

/** A search that fills the screen, behind a button or what looks like a field. */
export const CatalogSearchBarMobile = ({
  placeholder,
  defaultValue = "",
  showSearchButton = false,
  className,
}: CatalogSearchBarMobileProps) => {
  const { t } = useTranslation("core");
  const texts = "components.CatalogSearchBar";
  const suggestionsId = useId();
  const input = useRef<HTMLInputElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [highlightedId, setHighlightedId] = useState<string>();
  const navigate = useNavigate();
  const searchCatalog = useCatalogSearch();
  const { track } = useTracking();
  const trackSearch = useTrackSearch();
  // Searches are tracked through this callback here, not in the submit handler as on the wide
  // search bar.
  const { text, searched, setText, clear, reset } = useSearchText(defaultValue, (next) =>
    trackSearch(next),
  );
  // Decides on the searched text, not on the one being typed, because that is what the panel gets
  // as q.
  const hasSuggestions = isSearchable(searched);

  const close = () => {
    setIsOpen(false);
    // Without this the drawer would open again with a row highlighted from the last time.
    setHighlightedId(undefined);
    input.current?.blur();
  };

  return (
    <>
      {showSearchButton ? (
        <IconButton
          icon="SearchOutline"
          label={t(`${texts}.search`)}
          onClick={() => setIsOpen(true)}
          className={className}
        />
      ) : (
        <button
          type="button"
          aria-haspopup="dialog"
          onClick={() => setIsOpen(true)}
          className={cn(
            "flex h-11 w-full items-center gap-2 rounded-full bg-neutral-lighter pr-3 pl-4 text-left text-body text-neutral-darkest",
            className,
          )}
        >
          <span className={cn("min-w-0 flex-1 truncate", !text && "text-neutral-dark")}>
            {text || placeholder}
          </span>
          <KitIcon name="SearchOutline" size={20} />
        </button>
      )}
      <BottomDrawer
        opened={isOpen}
        onOpenChange={(next) => (next ? setIsOpen(true) : close())}
        title={t(`${texts}.search`)}
        hideHeader
        initialFocus={input}
        className="h-full"
      >
        <div className="flex h-full flex-col gap-3">
          <div className="flex items-center justify-between">
            <Button variant="ghost" color="neutral" size="small" onClick={close}>
              {t(`${texts}.suggestions.cancel`)}
            </Button>
            <SmartNimoButton
              onClick={() => {
                track("u_smartnimo_click");
                void navigate({ to: "/smartnimo" });
                close();
              }}
            />
          </div>
          <SearchField
            input={input}
            value={text}
            placeholder={placeholder}
            onFocus={prepareSuggestions}
            onType={(next) => {
              setText(next);
              // New text brings other rows, so a highlight from the old ones would point at
              // nothing.
              setHighlightedId(undefined);
            }}
            onClear={() => {
              // This empties the field and leaves the page's address alone; the focus then goes
              // back so that typing can go on.
              clear();
              input.current?.focus();
            }}
            onSubmit={() => {
              const wanted = text.trim();
              // With a blank text the drawer stays open and nothing is searched.
              if (!wanted) return;
              close();
              // The results take the place of the current history entry, as with the button to all
              // offers below, so going back doesn't lead to the page as it was before the search.
              searchCatalog(wanted, { replace: true });
            }}
            suggestionsId={hasSuggestions ? suggestionsId : undefined}
            highlightedId={highlightedId}
            className="shrink-0"
          />
          {hasSuggestions ? (
            <SearchSuggestionsPanel
              id={suggestionsId}
              q={searched}
              highlightedId={highlightedId}
              onHighlight={setHighlightedId}
              onClose={() => {
                // Unlike cancelling, choosing something in the panel also resets the text after
                // closing.
                close();
                reset();
              }}
              className="-mx-3 min-h-0 flex-1"
            />
          ) : (
            <Button
              variant="stroke"
              fluid
              iconRight="ArrowRightOutline"
              className="mt-auto"
              onClick={() => {
                void navigate({
                  to: "/catalog",
                  replace: true,
                  // Takes out q alone and keeps the other search parameters, so filters that are
                  // already set still apply to the whole catalogue.
                  search: (search) => ({ ...search, q: undefined }),
                });
                close();
              }}
            >
              {t(`${texts}.suggestions.seeAllPerks`)}
            </Button>
          )}
        </div>
      </BottomDrawer>
    </>
  );
};
