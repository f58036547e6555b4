import { contrast, ink, parseColor, white } from "./color";

/** The company's colour, when it has customised one. */
export const getCustomisationColor = (isEnabled: boolean, color?: string | null) =>
  isEnabled && color ? color : "#fff";

/** Whether white text reads better on a colour than dark text does. */
export const isDarkColor = (color: string) => {
  const background = parseColor(color) ?? white;
  return contrast(background, white) > contrast(background, ink);
};

export const isLightColor = (color: string) => !isDarkColor(color);

export const readableTextOn = (color: string) =>
  isDarkColor(color) ? "#fff" : "var(--color-neutral-darkest)";
