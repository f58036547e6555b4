/*
 * Shows the search field of wide windows with a panel of suggestions under it. Typing goes into
 * useSearchText, whose searched text feeds the panel, while the text itself is what a submit sends
 * to the catalogue. Whether the panel shows and which row is highlighted are held here, because
 * the field handles the typing and the panel moves the highlight. Closing comes in two strengths:
 * close hides the panel and leaves the focus, leave gives up the focus as well.
 */
import { useRouter } from "@tanstack/react-router";
import { useEffect, useEffectEvent, useId, useRef, useState } from "react";
import { cn } from "../../../ui/cn";
import { useClickOutside } from "../../../ui/lists/useClickOutside";
import { CatalogSearchOverlay } from "./CatalogSearchOverlay";
import { SearchField } from "./SearchField";
import { prepareSuggestions, SearchSuggestionsPanel } from "./SearchSuggestionsPanel";
import { useCatalogSearch } from "./useCatalogSearch";
import { isSearchable, useSearchText } from "./useSearchText";
import { useTrackSearch } from "./useTrackSearch";

interface CatalogSearchBarDesktopProps {
  placeholder: string;
  q: string;
  isTransparent?: boolean;
  className?: string | undefined;
}

export const CatalogSearchBarDesktop = ({
  placeholder,
  q,
  isTransparent = false,
  className,
}: CatalogSearchBarDesktopProps) => {
  const suggestionsId = useId();
  const input = useRef<HTMLInputElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [highlightedId, setHighlightedId] = useState<string>();
  const { text, searched, setText, clear, reset } = useSearchText(q);
  const router = useRouter();
  const searchCatalog = useCatalogSearch();
  const trackSearch = useTrackSearch();
  // Focusing the field sets isOpen, but the panel waits until there is a text worth searching.
  const isPanelShown = isOpen && isSearchable(searched);

  const close = () => {
    setIsOpen(false);
    setHighlightedId(undefined);
  };
  const leave = () => {
    close();
    input.current?.blur();
  };
  // Guarded by isOpen, so that presses elsewhere on the page don't blur anything while the search
  // is closed.
  const area = useClickOutside(() => isOpen && leave());

  // As an effect event it reads the current isOpen, though the listener is added to the document
  // just once.
  const handleEscape = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    // Escape works in two steps: the first press closes the panel and keeps the focus, the next
    // one leaves the field.
    if (isOpen) close();
    else input.current?.blur();
  });
  useEffect(() => {
    document.addEventListener("keydown", handleEscape);
    return () => document.removeEventListener("keydown", handleEscape);
  }, []);

  const handleClear = () => {
    clear();
    input.current?.focus();
    // The page of a search just sent may still be on its way: it counts, not the one shown.
    const { q: asked } = router.latestLocation.search as { q?: unknown };
    // Clearing a text that was never searched stays on the page as it is. Otherwise q alone is
    // dropped, and the other search parameters are kept.
    if (asked !== undefined)
      void router.navigate({ to: ".", search: (search) => ({ ...search, q: undefined }) });
  };
  const handleSubmit = () => {
    const wanted = text.trim();
    trackSearch(wanted, "submit");
    close();
    // A blank text, such as a few spaces, starts no search and puts the person back in the field.
    if (wanted) searchCatalog(wanted);
    else input.current?.focus();
  };

  // Moving the focus out of this area, for example with Tab, closes the panel. When nothing else
  // takes the focus, relatedTarget is null and the blur is ignored; a press outside is left to
  // useClickOutside.
  return (
    <div
      ref={area}
      className={cn("relative", className)}
      onBlur={({ relatedTarget, currentTarget }) =>
        relatedTarget && !currentTarget.contains(relatedTarget) && close()
      }
    >
      {isPanelShown && <CatalogSearchOverlay onPress={leave} />}
      <SearchField
        input={input}
        value={text}
        placeholder={placeholder}
        isTransparent={isTransparent && !isPanelShown}
        onType={(next) => {
          setText(next);
          // The highlighted row belongs to the suggestions of the previous text and may not be
          // among the next ones.
          setHighlightedId(undefined);
          setIsOpen(true);
        }}
        onFocus={() => {
          setIsOpen(true);
          prepareSuggestions();
        }}
        onKeyDown={({ key }) => key === "ArrowDown" && setIsOpen(true)}
        onClear={handleClear}
        onSubmit={handleSubmit}
        suggestionsId={isPanelShown ? suggestionsId : undefined}
        highlightedId={highlightedId}
        className="relative"
      />
      {isPanelShown && (
        <SearchSuggestionsPanel
          id={suggestionsId}
          q={searched}
          highlightedId={highlightedId}
          onHighlight={setHighlightedId}
          onClose={() => {
            leave();
            reset();
          }}
          className="fixed top-18 left-68 max-h-[min(25rem,calc(100dvh-6rem))] w-[min(40rem,calc(100vw-18rem))] rounded-xl text-neutral-darkest shadow-lg transition duration-200 starting:-translate-y-2 starting:opacity-0"
        />
      )}
    </div>
  );
};
