import {
  black,
  contrast,
  mix,
  parseColor,
  readable,
  readableOn,
  toHsl,
  white,
  type Rgb,
} from "./color";

/** The colour itself, or as much darker as a text on a light ground needs. */
const darkenForText = (color: Rgb, ground: Rgb): Rgb => {
  for (let share = 0; share < 1; share += 0.05) {
    const darker = mix(color, black, share);
    if (contrast(darker, ground) >= readable) return darker;
  }
  return black;
};

/** Every shade that the styles use, from the company's one colour. */
const primaryShades = (color: Rgb) => {
  const lightest = mix(color, white, 0.92);
  return {
    DEFAULT: color,
    dark: darkenForText(color, lightest),
    lighter: mix(color, white, 0.7),
    lightest,
    disabled: mix(color, white, 0.6),
  };
};

const variablesOf = (color: Rgb) => {
  const shades = Object.entries(primaryShades(color)).map(([name, shade]) => [
    `primary-${name}`,
    shade.join(" "),
  ]);
  const [hue, saturation, lightness] = toHsl(color).map(Math.round);
  return {
    ...Object.fromEntries(shades),
    "on-primary": readableOn(color).join(" "),
    "primary-h": String(hue),
    "primary-s": `${saturation}%`,
    "primary-l": `${lightness}%`,
  } as Record<string, string>;
};

/** Themes everything in a colour, until the next call; without one the style sheet's own holds. */
export const setThemePrimaryColor = (colorText?: string | null) => {
  const color = colorText ? parseColor(colorText) : undefined;
  const { style } = document.documentElement;
  for (const [name, value] of Object.entries(variablesOf(color ?? white)))
    if (color) style.setProperty(`--color-${name}`, value);
    else style.removeProperty(`--color-${name}`);
};
