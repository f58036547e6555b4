/** The colour that a variable of the page holds as "red green blue"; empty when it holds no such. */
export const cssVariableToHex = (name: string): string => {
  const parts = getComputedStyle(document.documentElement)
    .getPropertyValue(name)
    .trim()
    .split(" ")
    .map(Number);
  if (parts.length !== 3 || parts.some(Number.isNaN)) return "";
  return `#${parts.map((part) => part.toString(16).padStart(2, "0")).join("")}`;
};
