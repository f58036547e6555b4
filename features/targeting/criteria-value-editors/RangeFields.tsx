/*
 * Lays out two inputs for a range and tells when the minimum lies above the maximum. The caller
 * draws the inputs through renderInput and owns the range; the only state here is which bounds
 * carry an error. Each edit goes through `change`, which builds the next range, updates the error
 * and reports to onChange.
 */
import { useId, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { isBound, type Range } from "./rangeCriteria";

type Bound = keyof Range<unknown>;

interface BoundInput<Value> {
  bound: Bound;
  id: string;
  value: Value | undefined;
  onChange: (value: Value | null) => void;
  status: "error" | undefined;
  "aria-describedby": string | undefined;
}

interface RangeFieldsProps<Value> {
  /** The group of texts that tells of wrong bounds. */
  group: "children" | "date" | "duration" | "number" | "partner";
  labels: Record<Bound, string>;
  range: Range<Value>;
  /** Hears both bounds, or nothing when none is left. */
  onChange: (range: Range<Value> | undefined) => void;
  renderInput: (input: BoundInput<Value>) => ReactNode;
  className?: string;
}

/**
 * Keyed by the bound under which the text appears.
 */
const errors = { min: "minHigherThanMax", max: "maxLowerThanMin" } as const;
/**
 * Dates compare by their time, so one test serves both kinds of value. { min: 5, max: 3 } is
 * reversed; equal bounds or a single one are not.
 */
const isReversed = <Value,>({ min, max }: Range<Value>) => Boolean(min && max && min > max);

/** A minimum and a maximum side by side. The one changed last is told when they contradict. */
export const RangeFields = <Value extends Date | number>({
  group,
  labels,
  range,
  onChange,
  renderInput,
  className = "grid-cols-2",
}: RangeFieldsProps<Value>) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "criterias" });
  const id = useId();
  // For a range that is reversed from the start it isn't known which bound was changed last, so
  // both are marked. This is read at the first render only; afterwards `change` alone updates it.
  const [wrong, setWrong] = useState<Bound[]>(isReversed(range) ? ["min", "max"] : []);

  const change = (bound: Bound, value: Value | null) => {
    // A cleared bound becomes undefined, and the other one is kept.
    const next = { ...range, [bound]: isBound(value) ? value : undefined };
    // From { min: 2, max: 8 }, setting the minimum to 10 marks "min" alone. Raising the maximum to
    // 9 then moves the mark to "max", and 12 clears it. The mark holds nothing back: the range is
    // reported either way.
    setWrong(isReversed(next) ? [bound] : []);
    // Clearing the last bound reports undefined, so callers needn't look inside a range without
    // bounds.
    onChange(isBound(next.min) || isBound(next.max) ? next : undefined);
  };

  return (
    // The labels share the height of the longer one.
    <div className={cn("grid gap-x-3 px-2 py-1", className)}>
      {(["min", "max"] as const).map((bound) => {
        // The input refers to the error's id only while that element is drawn.
        const isWrong = wrong.includes(bound);
        const errorId = `${id}-${bound}-error`;
        // Each column spans three shared rows for label, input and error, which keeps both inputs
        // level.
        return (
          <div key={bound} className="row-span-3 grid min-w-0 grid-rows-subgrid gap-y-1.5">
            <label htmlFor={`${id}-${bound}`} className="self-end text-caption font-semibold">
              {labels[bound]}
            </label>
            {renderInput({
              bound,
              id: `${id}-${bound}`,
              value: range[bound],
              onChange: (value) => change(bound, value),
              status: isWrong ? "error" : undefined,
              "aria-describedby": isWrong ? errorId : undefined,
            })}
            {isWrong && (
              <Text
                as="div"
                type="caption"
                id={errorId}
                role="alert"
                className="flex items-start gap-1.5 text-error"
              >
                <KitIcon name="WarningTriangleOutline" size={16} className="mt-0.5 shrink-0" />
                {t(`${group}.errors.${errors[bound]}`)}
              </Text>
            )}
          </div>
        );
      })}
    </div>
  );
};
