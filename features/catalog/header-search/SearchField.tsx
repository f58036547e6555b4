/*
 * Draws a controlled text field inside a form, with a button that empties it while it holds text
 * and another that submits it. The component keeps no text of its own: each change goes out
 * through onType, and the caller has to hand the new value back or the field stays as it was. The
 * two ids only feed the combobox attributes, which tie the input to a list that is drawn
 * elsewhere.
 */
import type { ComponentProps, RefObject } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";

/**
 * onFocus and onKeyDown reach the input through the rest spread. It comes after the other
 * attributes, so whatever is added to this list without being destructured would override them.
 */
interface SearchFieldProps extends Pick<
  ComponentProps<"input">,
  "value" | "placeholder" | "onFocus" | "onKeyDown" | "className"
> {
  /**
   * The caller owns the ref and can reach the input element through it. It holds null until the
   * input is mounted.
   */
  input: RefObject<HTMLInputElement | null>;
  onType: (text: string) => void;
  onClear: () => void;
  /**
   * Runs for Enter in the field as well as for the search button, since both submit the form. It
   * gets no text, so the caller reads the value that it holds itself.
   */
  onSubmit: () => void;
  /** The grid of suggestions, while it shows, and the row that the arrow keys have reached. */
  suggestionsId: string | undefined;
  /**
   * Has to be the DOM id of a row that is rendered, because it goes straight into
   * aria-activedescendant. Undefined means that no row is reached.
   */
  highlightedId: string | undefined;
  isTransparent?: boolean;
}

const actionClass =
  "grid size-9 shrink-0 place-items-center rounded-full transition-colors hover:bg-neutral-darkest/8";

/** A search field with what clears it and what starts the search. */
export const SearchField = ({
  input,
  value,
  onType,
  onClear,
  onSubmit,
  suggestionsId,
  highlightedId,
  isTransparent = false,
  placeholder,
  className,
  ...props
}: SearchFieldProps) => {
  const { t } = useTranslation("core");
  return (
    <search className={cn("block", className)}>
      <form
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load a page.
          event.preventDefault();
          onSubmit();
        }}
        className={cn(
          "flex h-11 items-center gap-0.5 rounded-full border pr-1 pl-4 transition-colors",
          isTransparent
            ? "border-white/50 bg-neutral-darkest/35 text-white focus-within:border-white focus-within:bg-neutral-darkest/60"
            : "border-transparent bg-neutral-lighter text-neutral-darkest focus-within:border-neutral-medium focus-within:bg-white",
        )}
      >
        <input
          ref={input}
          value={value}
          onChange={(event) => onType(event.target.value)}
          placeholder={placeholder}
          aria-label={placeholder}
          role="combobox"
          aria-autocomplete="list"
          aria-haspopup="grid"
          aria-expanded={Boolean(suggestionsId)}
          aria-controls={suggestionsId}
          aria-activedescendant={highlightedId}
          autoComplete="off"
          enterKeyHint="search"
          className={cn(
            "h-full min-w-0 flex-1 bg-transparent text-base text-ellipsis shadow-none outline-none md:text-body",
            isTransparent ? "placeholder:text-white" : "placeholder:text-neutral-dark",
          )}
          {...props}
        />
        {value && (
          <button
            type="button"
            aria-label={t("components.CatalogSearchBar.clear")}
            onClick={onClear}
            className={actionClass}
          >
            <KitIcon name="CrossOutline" />
          </button>
        )}
        <button
          type="submit"
          aria-label={t("components.CatalogSearchBar.search")}
          className={actionClass}
        >
          <KitIcon name="SearchOutline" size={20} />
        </button>
      </form>
    </search>
  );
};
