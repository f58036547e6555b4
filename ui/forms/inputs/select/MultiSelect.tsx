import { Combobox as Base } from "@base-ui/react/combobox";
import { useId, useRef } from "react";
import { KitIcon } from "../../../icons/KitIcon";
import { useFormTexts } from "../../useFormTexts";
import type { SelectOption } from "./options";
import { keepValueOnEscape } from "./keepValueOnEscape";
import { SearchMenu } from "./SearchMenu";
import { SelectFrame } from "./SelectFrame";
import type { SearchSelectProps } from "./SearchSelect";
import { ariaOf } from "./selectProps";
import { useMenuContainer } from "./useMenuContainer";
import { useSearch } from "./useSearch";
import "./select.css";

interface MultiSelectProps<Option extends SelectOption<unknown>> extends Omit<
  SearchSelectProps<Option>,
  "value" | "defaultValue" | "onChange" | "isClearable"
> {
  value?: readonly Option[];
  onChange?: (options: Option[]) => void;
}

/** Several options found by typing, shown as chips before the text. */
export const MultiSelect = <Option extends SelectOption<unknown>>(
  props: MultiSelectProps<Option>,
) => {
  const t = useFormTexts();
  const ownId = useId();
  const { value = [], onChange, disabled = false, placeholder, id = ownId, ref } = props;
  const { container, findContainer } = useMenuContainer(props.skipRootEl);
  const frame = useRef<HTMLDivElement>(null);
  const { root, loading, onNearEnd } = useSearch(props);

  return (
    <Base.Root<Option, true>
      {...root}
      multiple
      disabled={disabled}
      value={value}
      onValueChange={(options) => onChange?.(options)}
    >
      <SelectFrame
        {...props}
        id={id}
        loading={loading}
        findContainer={findContainer}
        frameRef={frame}
        clear={null}
      >
        <Base.Chips className="select-chips">
          {value.map((option) => (
            <Base.Chip key={String(option.value)} className="select-chip" aria-label={option.label}>
              {option.label}
              <Base.ChipRemove
                className="select-chip__remove"
                aria-label={t("select.remove", { name: option.label })}
              >
                <KitIcon name="Cross12Outline" size={12} />
              </Base.ChipRemove>
            </Base.Chip>
          ))}
          <Base.Input
            id={id}
            ref={ref as React.Ref<HTMLInputElement>}
            placeholder={value.length ? undefined : placeholder}
            onBlur={props.onBlur}
            onKeyDown={keepValueOnEscape}
            {...ariaOf(props, id)}
          />
        </Base.Chips>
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
MultiSelect.bindsValue = true as const;
