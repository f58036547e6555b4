import { Slider } from "@base-ui/react/slider";
import { cn } from "../../cn";
import type { ValueControl } from "../binding";
import "./slider.css";

type Range = readonly [number, number];

interface RangeSliderProps<Value extends number | Range> extends ValueControl<Value> {
  min?: number;
  max?: number;
  step?: number;
  disabled?: boolean;
  /** What each thumb sets, for those who don't see it. */
  thumbLabels?: readonly string[];
  /** How a value is said and, with `showValue`, written. */
  format?: (value: number) => string;
  showValue?: boolean;
  className?: string;
  "aria-labelledby"?: string;
  "aria-label"?: string;
}

/** A value, or the two ends of a range, set by dragging or with the arrow keys. */
export const RangeSlider = <Value extends number | Range>({
  value,
  onChange,
  onBlur,
  min = 0,
  max = 100,
  step = 1,
  disabled = false,
  thumbLabels,
  format = String,
  showValue = false,
  className,
  ...aria
}: RangeSliderProps<Value>) => {
  const current: number | Range = value ?? [min, max];
  const thumbs: readonly number[] = typeof current === "number" ? [current] : current;
  return (
    <Slider.Root<number | Range>
      value={current}
      onValueChange={(next) => onChange?.(next as Value)}
      min={min}
      max={max}
      step={step}
      disabled={disabled}
      thumbAlignment="edge"
      className={cn("w-full", className)}
      aria-labelledby={aria["aria-labelledby"]}
    >
      {showValue && (
        <div className="flex justify-between text-caption font-semibold tabular-nums">
          {thumbs.map((thumb, i) => (
            <span key={i}>{format(thumb)}</span>
          ))}
        </div>
      )}
      <Slider.Control className="slider">
        <Slider.Track className="slider__track">
          <Slider.Indicator className="slider__range" />
          {thumbs.map((_, i) => (
            <Slider.Thumb
              key={i}
              index={i}
              className="slider__thumb"
              onBlur={onBlur}
              getAriaLabel={() => thumbLabels?.[i] ?? aria["aria-label"] ?? ""}
              getAriaValueText={(_text, number) => format(number)}
            />
          ))}
        </Slider.Track>
      </Slider.Control>
    </Slider.Root>
  );
};
RangeSlider.bindsValue = true as const;
