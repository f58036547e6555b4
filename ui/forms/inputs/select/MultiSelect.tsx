import { Combobox as Base } from "@base-ui/react/combobox";
import { KitIcon } from "../../../icons/KitIcon";
import { useFormTexts } from "../../useFormTexts";
import type { SelectOption } from "./options";
import { SearchField } from "./SearchField";
import type { SearchSelectProps } from "./SearchSelect";
import { useSearch } from "./useSearch";

interface MultiSelectProps<Option extends SelectOption<unknown>> extends Omit<
  SearchSelectProps<Option>,
  "value" | "defaultValue" | "onChange" | "isClearable"
> {
  value?: readonly Option[];
  onChange?: (options: Option[]) => void;
  /** What is typed. It stays when the field is left, until an option is chosen or Escape discards it. */
  text: string;
  onTextChange: (text: string) => void;
  /** What is chosen is shown elsewhere. */
  hidesChips?: boolean;
}

/** Several options found by typing, shown as chips before the text. */
export const MultiSelect = <Option extends SelectOption<unknown>>({
  value = [],
  onChange,
  text,
  onTextChange,
  placeholder,
  hidesChips = false,
  ...props
}: MultiSelectProps<Option>) => {
  const t = useFormTexts();
  const { root, ...search } = useSearch({ ...props, text });
  return (
    <Base.Root<Option, true>
      {...root}
      multiple
      disabled={props.disabled ?? false}
      value={value}
      inputValue={text}
      onInputValueChange={(typed, details) => {
        // The primitive also empties it when the menu closes.
        if (details.reason !== "input-change") return;
        onTextChange(typed);
        root.onInputValueChange(typed, details);
      }}
      onValueChange={(options, { reason }) => {
        // Backspace in the empty field: whoever clears the text would lose a choice that isn't in it.
        if (hidesChips && reason === "none") return;
        onTextChange("");
        onChange?.(options);
      }}
    >
      <SearchField
        {...props}
        {...search}
        {...(placeholder && (hidesChips || !value.length) && { placeholder })}
      >
        {(input) => (
          <Base.Chips
            className="select-chips"
            onKeyDown={({ key }) => key === "Escape" && onTextChange("")}
          >
            {(hidesChips ? [] : value).map((option) => (
              <Base.Chip
                key={String(option.value)}
                className="select-chip"
                aria-label={option.label}
              >
                {option.label}
                <Base.ChipRemove
                  className="select-chip__remove"
                  aria-label={t("select.remove", { name: option.label })}
                >
                  <KitIcon name="Cross12Outline" size={12} />
                </Base.ChipRemove>
              </Base.Chip>
            ))}
            {input}
          </Base.Chips>
        )}
      </SearchField>
    </Base.Root>
  );
};
MultiSelect.bindsValue = true as const;
