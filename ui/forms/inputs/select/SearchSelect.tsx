/*
 * Joins the search logic to the primitive for a select with a single value. What useSearch returns
 * is split: root configures Base.Root with items, filter and menu handlers, while the rest goes to
 * the field as its loading state and its request for more options. A chosen option comes back
 * through onValueChange as the whole option, or null once cleared.
 */
import { Combobox as Base } from "@base-ui/react/combobox";
import type { ReactElement } from "react";
import { KitIcon } from "../../../icons/KitIcon";
import { useFormTexts } from "../../useFormTexts";
import type { SelectOption } from "./options";
import { SearchField } from "./SearchField";
import type { SelectProps } from "./selectProps";
import type { PagedOptions } from "./usePagedOptions";
import { useSearch } from "./useSearch";

export interface SearchSelectProps<Option extends SelectOption<unknown>>
  extends Omit<SelectProps<Option>, "isSearchable">, PagedOptions<Option> {
  /** Stands before the text. */
  before?: ReactElement;
  emptyText?: string;
  loadingText?: string;
  /**
   * Left out, it is true without loadMore and false with it.
   */
  filter?: boolean;
}

/** A select whose options are found by typing; with `loadMore` they come page by page. */
export const SearchSelect = <Option extends SelectOption<unknown>>({
  value,
  defaultValue = null,
  onChange,
  isClearable = false,
  ...props
}: SearchSelectProps<Option>) => {
  const t = useFormTexts();
  // No text is passed, so with loadMore an opening menu asks for the empty search, not for the
  // chosen option's name.
  const { root, ...search } = useSearch(props);
  const ClearIndicator = props.customComponents?.ClearIndicator;
  // Only undefined leaves the value to the primitive, starting from defaultValue; null means
  // controlled with nothing chosen.
  return (
    <Base.Root<Option>
      {...root}
      disabled={props.disabled ?? false}
      {...(value === undefined ? { defaultValue } : { value })}
      onValueChange={(option) => onChange?.(option)}
    >
      <SearchField
        {...props}
        {...search}
        clear={
          isClearable && (
            <Base.Clear
              className="input-button select-control__clear"
              aria-label={t("select.clear")}
            >
              {ClearIndicator ? <ClearIndicator /> : <KitIcon name="CrossOutline" size={16} />}
            </Base.Clear>
          )
        }
      />
    </Base.Root>
  );
};
