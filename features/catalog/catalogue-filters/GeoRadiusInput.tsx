import { useId, useState } from "react";
import { useTranslation } from "react-i18next";
import { LoneNumberInput } from "../../../ui/forms/inputs/LoneNumberInput";
import { RangeSlider } from "../../../ui/forms/inputs/RangeSlider";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { Text } from "../../../ui/text/Text";
import { defaultRadiusKm, maxRadiusKm, minRadiusKm } from "./filterChanges";

interface GeoRadiusInputProps {
  radius: number | undefined;
  /** Hears the radius once it has stopped changing. */
  onChange: (radius: number) => void;
}

export const GeoRadiusInput = ({ radius = defaultRadiusKm, onChange }: GeoRadiusInputProps) => {
  const { t } = useTranslation("catalog");
  const id = useId();
  const [known, setKnown] = useState(radius);
  const [shown, setShown] = useState<number | null>(radius);
  const report = useDebouncedCallback(onChange);
  // The address has changed by another way, such as Back.
  if (radius !== known) {
    setKnown(radius);
    setShown(radius);
  }

  const change = (next: number | null) => {
    // An emptied field, or a first 0, waits for its number.
    if (next && (next > maxRadiusKm || next < minRadiusKm)) return;
    setShown(next);
    report.cancel();
    if (next) report(next);
  };

  return (
    <div
      // What is chosen counts at once when the panel may be about to close.
      onBlur={report.flush}
      onPointerUp={report.flush}
      className="flex flex-col gap-2 rounded-lg bg-neutral-lightest p-3"
    >
      <Text id={id} type="caption" semibold>
        {t("components.Geo.GeoRadiusInput.label")}
      </Text>
      <div className="flex items-center gap-4">
        <RangeSlider
          value={shown || minRadiusKm}
          onChange={change}
          min={minRadiusKm}
          max={maxRadiusKm}
          aria-label={t("components.Geo.GeoRadiusInput.label")}
        />
        <div className="w-20 shrink-0">
          <LoneNumberInput value={shown} onChange={change} noControls aria-labelledby={id} />
        </div>
      </div>
    </div>
  );
};
