/*
 * Defines the shape of options and brings a mixed list of options and groups into groups alone, so
 * that menus and lookups deal with one shape. Order is kept throughout, and the option objects are
 * passed on as they are, not copied.
 */
import type { ComponentType, CSSProperties, ReactNode } from "react";

export interface SelectOption<Value = string> {
  label: string;
  value: Value;
  disabled?: boolean;
}

interface OptionGroup<Option> {
  label: ReactNode;
  options: readonly Option[];
}

export type Options<Option> = readonly (Option | OptionGroup<Option>)[];

export interface ItemGroup<Option> {
  label: ReactNode;
  items: readonly Option[];
}

/**
 * Any entry with an "options" key counts as a group, so an option must not carry a field of that
 * name.
 */
const isGroup = <Option extends object>(
  entry: Option | OptionGroup<Option>,
): entry is OptionGroup<Option> => "options" in entry;

/** Options outside a group form one without a heading. */
export const toGroups = <Option extends object>(entries: Options<Option>): ItemGroup<Option>[] => {
  const groups: ItemGroup<Option>[] = [];
  // The array of the open unlabelled group, already in groups, so pushing to it extends that
  // group.
  let loose: Option[] | undefined;
  for (const entry of entries) {
    if (isGroup(entry)) {
      groups.push({ label: entry.label, items: entry.options });
      // Ends the run, so later options keep their place: a, b, group G, c gives [a, b], G, [c].
      loose = undefined;
    } else if (loose) loose.push(entry);
    else groups.push({ label: null, items: (loose = [entry]) });
  }
  return groups;
};

/**
 * Compares with ===, so an object value is found only by the same reference. The first match wins,
 * and no match gives null.
 */
export const findOption = <Option extends { value: unknown }>(
  entries: Options<Option>,
  value: unknown,
): Option | null =>
  toGroups(entries)
    .flatMap(({ items }) => items)
    .find((option) => option.value === value) ?? null;

/** Parts of a select that a screen may draw itself. */
export interface SelectComponents {
  Control?: ComponentType<{ children: ReactNode }>;
  DropdownIndicator?: ComponentType;
  ClearIndicator?: ComponentType;
  IndicatorSeparator?: ComponentType;
  GroupHeading?: ComponentType<{ children: ReactNode }>;
  Option?: ComponentType<{ option: SelectOption<unknown>; children: ReactNode }>;
}

export type SelectStyles = Partial<Record<"control" | "menu" | "option", CSSProperties>>;

export const NullComponent = () => null;
