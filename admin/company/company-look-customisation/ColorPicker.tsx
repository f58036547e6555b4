/*
 * Offers a text field and a row of preset buttons for one colour, and both report through the same
 * change function. The parent owns the colour and its error; only the contrast of the latest
 * change is kept here. That contrast decides what shows below: nothing before the first change,
 * then the sample, with a warning above it when the colour is too pale. An error hides both, since
 * there is no valid colour to judge.
 */
import { useId, useState } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Alert } from "../../../ui/feedback/Alert";
import { TextField } from "../../../ui/forms/TextField";
import { Text } from "../../../ui/text/Text";
import { ColorSample } from "./ColorSample";
import { inverseContrastWithWhite, isHexColor, palestContrast } from "./contrastWithWhite";
import { LookPanel } from "./LookPanel";
import { ownColor } from "./presetColors";

interface ColorPickerProps {
  /**
   * Each colour is also the key and the spoken label of its button, so none may come twice.
   */
  predefinedColors: readonly string[];
  /**
   * The text as typed, possibly unfinished. The round swatch stays white until it is a full hex
   * colour.
   */
  value: string;
  onChange: (color: string) => void;
  error: string | undefined;
}

/** A colour that is typed or one of some, with a taste of it once it was changed. */
export const ColorPicker = ({ predefinedColors, value, onChange, error }: ColorPickerProps) => {
  const { t } = useTranslation();
  const label = t("company.customization.color.choose");
  const errorId = useId();
  // Zero stands for "not changed yet". A change gives a number above zero even for text that is no
  // colour, which counts as black.
  const [contrast, setContrast] = useState(0);

  const change = (color: string) => {
    // Kept for the comparison with palestContrast: "#FFB700" lies above it and brings the warning,
    // "#E600CF" does not. The interface's own colour lies above it too, but is exempt.
    setContrast(inverseContrastWithWhite(color));
    onChange(color);
  };

  return (
    <LookPanel title={t("company.customization.color.title")}>
      <div className="flex items-center gap-x-6 gap-y-4 max-sm:flex-col">
        <div className="w-full shrink-0 sm:w-44">
          <TextField
            aria-label={label}
            aria-invalid={error ? true : undefined}
            aria-describedby={error && errorId}
            status={error ? "error" : undefined}
            placeholder="#FFFFFF"
            autoComplete="off"
            spellCheck={false}
            value={value}
            onChange={({ target }) => change(target.value)}
            decoratorLeft={
              <span
                className="size-6 shrink-0 rounded-full border border-neutral-light"
                style={{ backgroundColor: isHexColor(value) ? value : "#fff" }}
              />
            }
          />
        </div>
        <div role="group" aria-label={label} className="flex flex-wrap gap-3">
          {predefinedColors.map((color) => (
            <button
              key={color}
              type="button"
              aria-label={color}
              aria-pressed={color === value}
              onClick={() => change(color)}
              style={{ backgroundColor: color }}
              className={cn(
                "size-8 rounded-full transition-[scale] hover:scale-110",
                color === value && "ring-2 ring-neutral-darkest ring-offset-2",
              )}
            />
          ))}
        </div>
      </div>
      {error && (
        <Text id={errorId} type="caption" role="alert" className="mt-2 text-error">
          {error}
        </Text>
      )}
      {contrast > 0 && !error && (
        <div className="mt-5 flex flex-col gap-5">
          {contrast > palestContrast && value !== ownColor && (
            <Alert color="warning" role="status">
              {t("company.customization.color.colorInfos")}
            </Alert>
          )}
          <ColorSample />
        </div>
      )}
    </LookPanel>
  );
};
