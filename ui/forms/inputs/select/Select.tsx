import type { ControllerRenderProps } from "react-hook-form";
import { ListSelect } from "./ListSelect";
import { findOption, type Options, type SelectOption } from "./options";
import { SearchSelect } from "./SearchSelect";
import type { SelectProps } from "./selectProps";
import type { PagedOptions } from "./usePagedOptions";

/** Chooses one option; with `isSearchable` by typing, with `loadMore` from pages of options. */
export const Select = <Option extends SelectOption<unknown>>(
  props: SelectProps<Option> & PagedOptions<Option>,
) =>
  props.isSearchable || props.loadMore ? <SearchSelect {...props} /> : <ListSelect {...props} />;

/** In a FormField the form holds the option's value alone. */
const formValue = (field: ControllerRenderProps, props: Record<string, unknown>) => ({
  value: findOption((props.options ?? []) as Options<SelectOption<unknown>>, field.value),
  onChange: (option: SelectOption<unknown> | null) => field.onChange(option?.value ?? null),
});
Select.bindsValue = formValue;
