/** Also the interface's colour of success. */
export const ownColor = "#02B6A9";

export const presetColors = [
  ownColor,
  "#00BDD7",
  "#0019F8",
  "#212A85",
  "#8600F0",
  "#E600CF",
  "#B60202",
  "#FF6B00",
  "#FFB700",
  "#51B602",
];
