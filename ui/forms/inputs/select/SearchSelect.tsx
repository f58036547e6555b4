import { Combobox as Base } from "@base-ui/react/combobox";
import { useId, useRef, type ReactElement } from "react";
import { KitIcon } from "../../../icons/KitIcon";
import { useFormTexts } from "../../useFormTexts";
import type { SelectOption } from "./options";
import { keepValueOnEscape } from "./keepValueOnEscape";
import { SearchMenu } from "./SearchMenu";
import { SelectFrame } from "./SelectFrame";
import { ariaOf, type SelectProps } from "./selectProps";
import { useMenuContainer } from "./useMenuContainer";
import type { PagedOptions } from "./usePagedOptions";
import { useSearch } from "./useSearch";
import "./select.css";

export interface SearchSelectProps<Option extends SelectOption<unknown>>
  extends Omit<SelectProps<Option>, "isSearchable">, PagedOptions<Option> {
  /** Stands before the text. */
  before?: ReactElement;
  emptyText?: string;
  filter?: boolean;
}

/** A select whose options are found by typing; with `loadMore` they come page by page. */
export const SearchSelect = <Option extends SelectOption<unknown>>(
  props: SearchSelectProps<Option>,
) => {
  const t = useFormTexts();
  const ownId = useId();
  const { value, defaultValue, onChange, isClearable = false, disabled = false } = props;
  const { id = ownId, ref, skipRootEl, customComponents } = props;
  const { container, findContainer } = useMenuContainer(skipRootEl);
  const frame = useRef<HTMLDivElement>(null);
  const { root, loading, onNearEnd } = useSearch(props);
  const ClearIndicator = customComponents?.ClearIndicator;

  return (
    <Base.Root<Option>
      {...root}
      disabled={disabled}
      {...(value === undefined ? { defaultValue: defaultValue ?? null } : { value })}
      onValueChange={(option) => onChange?.(option)}
    >
      <SelectFrame
        {...props}
        id={id}
        loading={loading}
        findContainer={findContainer}
        frameRef={frame}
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
      >
        <Base.Input
          id={id}
          ref={ref as React.Ref<HTMLInputElement>}
          placeholder={props.placeholder}
          onBlur={props.onBlur}
          onKeyDown={keepValueOnEscape}
          {...ariaOf(props, id)}
        />
      </SelectFrame>
      <SearchMenu
        {...props}
        loading={loading}
        container={container}
        frame={frame}
        onNearEnd={onNearEnd}
      />
    </Base.Root>
  );
};
