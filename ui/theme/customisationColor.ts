import { parseColor, readableOn, white } from "./color";

/** The company's colour, when it has customised one. */
export const getCustomisationColor = (isEnabled: boolean, color?: string | null) =>
  isEnabled && color ? color : "#fff";

const textOn = (color: string) => readableOn(parseColor(color) ?? white);

/** Whether texts on a colour must be white. */
export const isDarkColor = (color: string) => textOn(color) === white;

export const isLightColor = (color: string) => !isDarkColor(color);

export const readableTextOn = (color: string) => `rgb(${textOn(color).join(" ")})`;
