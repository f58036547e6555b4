/*
 * Edits whether people have a relative and, if so, between which days. `has` has three states,
 * true, false and undefined for no choice, and the two checkboxes exclude each other because each
 * replaces the whole value. Unticking either one sends an empty object, which drops the days as
 * well.
 */
import type { ComponentProps } from "react";
import { Divider } from "../../../ui/controls/Divider";
import { HighlightedCheckbox } from "../criterion-inputs/HighlightedCheckbox";
import { DayRangeFields } from "./DayRangeFields";
import type { Relative } from "./relativeCriteria";

interface RelativeEditorProps extends Pick<
  ComponentProps<typeof DayRangeFields>,
  "group" | "isBounded"
> {
  labels: Record<"max" | "min" | "with" | "without", string>;
  value: Relative | undefined;
  onChange: (value: Relative) => void;
}

/** People without a relative of some kind, or with one, between two days if need be. */
export const RelativeEditor = ({ labels, value = {}, onChange, ...props }: RelativeEditorProps) => {
  const { has } = value;
  return (
    <>
      <HighlightedCheckbox
        label={labels.without}
        checked={has === false}
        onCheckedChange={() => onChange(has === false ? {} : { has: false })}
      />
      <HighlightedCheckbox
        label={labels.with}
        checked={has === true}
        onCheckedChange={() => onChange(has ? {} : { has: true })}
      />
      <Divider top={2} bottom={2} />
      <DayRangeFields
        {...props}
        labels={labels}
        range={value}
        disabled={has === false}
        onChange={(range) => {
          // Choosing a day implies having the relative, so `has` becomes true. When the last day
          // is cleared, a true `has` stays and anything else becomes an empty value.
          if (range) onChange({ has: true, min: range.min, max: range.max });
          else onChange(has ? { has } : {});
        }}
      />
    </>
  );
};
