/*
 * A slider from 1 to 100 km with its ends written below. It keeps the radius itself and passes
 * each change on to the parent.
 */
import { useId, useState } from "react";
import { RangeSlider } from "../../../ui/forms/inputs/RangeSlider";
import { Text } from "../../../ui/text/Text";

const [min, max] = [1, 100];
const inKm = (value: number) => `${value} km`;

interface RadiusSliderProps {
  /** In km, as the others. */
  defaultRadius?: number;
  onChange: (radius: number) => void;
  label?: string;
}

export const RadiusSlider = ({ defaultRadius = 5, onChange, label }: RadiusSliderProps) => {
  const id = useId();
  // The default counts at mounting only; a later change of the prop doesn't move the slider.
  const [radius, setRadius] = useState(defaultRadius);
  return (
    <div className="flex flex-col gap-2 rounded-lg bg-neutral-lightest p-3">
      {label && (
        <Text id={id} bold>
          {label}
        </Text>
      )}
      <RangeSlider
        value={radius}
        onChange={(next) => {
          // Kept here so that the handle follows at once, even when the parent hears of it late,
          // as with the debounced callback of `LocationSelect`.
          setRadius(next);
          onChange(next);
        }}
        min={min}
        max={max}
        format={inKm}
        showValue
        {...(label && { "aria-labelledby": id, "aria-label": label })}
      />
      <Text type="note" as="div" aria-hidden className="flex justify-between text-neutral-medium">
        <span>{inKm(min)}</span>
        <span>{inKm(max)}</span>
      </Text>
    </div>
  );
};
