/** The colours that a component takes by name, for a background, a border or a text. */
export const palette = {
  transparent: "transparent",
  white: "#fff",
  primary: "rgb(var(--color-primary-DEFAULT))",
  "primary-dark": "rgb(var(--color-primary-dark))",
  "primary-lighter": "rgb(var(--color-primary-lighter))",
  "primary-lightest": "rgb(var(--color-primary-lightest))",
  "neutral-lightest": "var(--color-neutral-lightest)",
  "neutral-lighter": "var(--color-neutral-lighter)",
  "neutral-light": "var(--color-neutral-light)",
  "neutral-medium": "var(--color-neutral-medium)",
  "neutral-dark": "var(--color-neutral-dark)",
  "neutral-darkest": "var(--color-neutral-darkest)",
  "grey-light": "var(--color-neutral-lighter)",
  red: "var(--color-error)",
  "red-light": "var(--color-error-lighter)",
  yellow: "var(--color-yellow)",
  "yellow-light": "var(--color-warning-lighter)",
  green: "var(--color-success)",
  "green-light": "var(--color-success-lighter)",
} as const;

export type PaletteColor = keyof typeof palette;

/** A length of so many steps of the spacing scale. */
export const steps = (count: number) => `${count / 4}rem`;
