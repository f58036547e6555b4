/*
 * Lets the person pick a place from a list or search around where they are, with a radius slider
 * for the latter. Listed places go out through `onChange`, the radius through `onGeolocate`, and
 * the parent hands both back as `current` and `currentRadius`. Whether the search is around the
 * person is kept here, because it begins only once a position is known. A counter of choices makes
 * late answers of the device harmless.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { SearchSelect } from "../../../ui/forms/inputs/select/SearchSelect";
import type { SelectOption } from "../../../ui/forms/inputs/select/options";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { loadUserPosition } from "./loadUserPosition";
import { RadiusSlider } from "./RadiusSlider";

const defaultGeolocationRadiusKm = 100;
const aroundMe = "aroundMe";

interface LocationSelectProps {
  /** The value of the chosen place. */
  current?: string | undefined;
  /** In km, when the search is around the person. */
  currentRadius?: number | undefined;
  options: readonly SelectOption[];
  label?: string;
  placeholder?: string;
  withGeolocation?: boolean;
  /** Hears nothing when the choice is taken back. */
  onChange: (option?: SelectOption) => void;
  /** The position itself travels with every request. */
  onGeolocate?: (radius: number) => void;
  onReset?: () => void;
}

/** A place of a list or, where that is offered, the surroundings of the person. */
export const LocationSelect = ({
  current,
  currentRadius,
  options,
  label,
  placeholder,
  withGeolocation = true,
  onChange,
  onGeolocate,
  onReset,
}: LocationSelectProps) => {
  const { t } = useTranslation("common");
  const texts = "filters.location";
  const [isAround, setIsAround] = useState(false);
  // The radius of the last render, kept to notice when the parent changes it.
  const [known, setKnown] = useState(currentRadius);
  const [typed, setTyped] = useState("");
  // Waits for 300 ms of quiet, so that dragging the slider reports the radius where it comes to
  // rest and not each step.
  const report = useDebouncedCallback((radius: number) => onGeolocate?.(radius), 300);

  // A device takes its time to answer: by then another place may be chosen.
  const latestChoice = useRef(0);
  const startAround = (radius = defaultGeolocationRadiusKm) => {
    if (!withGeolocation) return;
    latestChoice.current += 1;
    // Each call remembers its own number. If the person picks a listed place while the device is
    // still answering, the counter moves from 1 to 2, and the callback of choice 1 returns without
    // doing anything.
    const choice = latestChoice.current;
    // The callback runs at once if a position is stored, else after the device's answer. If there
    // is neither, it never runs and the selection stays as it was.
    void loadUserPosition(() => {
      if (choice !== latestChoice.current) return;
      setIsAround(true);
      report(radius);
    });
  };
  const leaveAround = () => {
    latestChoice.current += 1;
    setIsAround(false);
  };
  const reset = () => {
    leaveAround();
    // A radius still waiting in the debounce would otherwise be reported after the reset and bring
    // the search around the person back.
    report.cancel();
    onChange();
    onReset?.();
  };

  // The radius is gone from outside, for instance with all filters.
  if (currentRadius !== known) {
    setKnown(currentRadius);
    // Runs only when the radius changes to undefined. Right after "around me" is chosen the radius
    // is still undefined, but unchanged, so the new state survives until the parent passes the
    // radius back.
    if (currentRadius === undefined) setIsAround(false);
  }
  // Takes up a radius that came from outside, at mounting or later. One that was reported from
  // here finds `isAround` already true and starts nothing.
  const follow = useEffectEvent(() => {
    if (currentRadius !== undefined && !isAround) startAround(currentRadius);
  });
  useEffect(() => follow(), [currentRadius]);
  useEffect(
    () => () => {
      // Makes an answer that arrives after unmounting count as outdated.
      latestChoice.current += 1;
    },
    [],
  );

  const aroundOption = { label: t(`${texts}.select.aroundMe`), value: aroundMe };
  // The surroundings win over `current`. If no option matches, the select gets null and shows no
  // choice.
  const selection = isAround ? aroundOption : options.find(({ value }) => value === current);

  return (
    <div className="flex flex-col gap-3">
      <SearchSelect
        before={<KitIcon name="GeolocOutline" size={20} />}
        options={[
          ...(withGeolocation && !typed ? [aroundOption] : []),
          { label: t(`${texts}.select.${typed ? "results" : "suggestions"}`), options },
        ]}
        value={selection ?? null}
        isClearable
        maxMenuHeight={250}
        onInputChange={setTyped}
        onMenuClose={() => setTyped("")}
        onChange={(option) => {
          setTyped("");
          if (!option) reset();
          else if (option.value === aroundMe) startAround();
          else {
            // Comes before the report to the parent, so that a position still on its way can't
            // replace the place just picked.
            leaveAround();
            onChange(option);
          }
        }}
        {...(placeholder && { placeholder })}
        {...(label ? { label } : placeholder && { "aria-label": placeholder })}
      />
      {isAround && (
        <RadiusSlider
          label={t(`${texts}.radiusLabel`)}
          defaultRadius={currentRadius ?? defaultGeolocationRadiusKm}
          onChange={report}
        />
      )}
    </div>
  );
};
