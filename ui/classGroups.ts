type Definition = string | ((value: string) => boolean) | { [name: string]: Definition[] };

const anything = () => true;
const isNumber = (value: string) => /^\d+(\.\d+)?$/.test(value);
const isLength = (value: string) => isNumber(value) || /^\[[\d.]+\w+\]$/.test(value);
const colorNames = /^(white|transparent|neutral|error|warning|success|info|yellow|primary|on)\b/;
const isColor = (value: string) => colorNames.test(value) || /^\[(#|rgb|var)/.test(value);

/** "p-4", "p-px"...: one utility with any value. */
const one = (...names: string[]): Definition[] => names.map((name) => ({ [name]: [anything] }));
const each = (...names: string[]) => Object.fromEntries(names.map((name) => [name, one(name)]));

const textStyles = ["subtitle", "large", "body", "caption", "note", "button"];
const textSizes = [...textStyles, "xs", "sm", "base", "lg", "xl", "2xl", "3xl", "4xl", "5xl"];
const headings = ["heading-1", "heading-2", "heading-3", "heading-4"];

const sides = ["t", "r", "b", "l"];
const spacing = ["p", "m"].flatMap((box) => ["", "x", "y", ...sides].map((side) => box + side));
const corners = [...sides, "tl", "tr", "br", "bl"].map((corner) => `rounded-${corner}`);

const borderWidths = Object.fromEntries(
  ["", "x", "y", ...sides].map((side) => [
    side ? `border-${side}` : "border",
    [{ [side ? `border-${side}` : "border"]: ["", isLength] }],
  ]),
);

/** Utilities that set the same thing: of two on one element, the later one holds. */
export const classGroups: Record<string, Definition[]> = {
  display: ["block", "inline-block", "inline", "flex", "inline-flex", "grid", "inline-grid"].concat(
    ["table", "flow-root", "contents", "hidden"],
  ),
  position: ["static", "relative", "absolute", "fixed", "sticky"],
  visibility: ["visible", "invisible"],
  "sr-only": ["sr-only"],
  ...each("z", "top", "right", "bottom", "left", "inset", "inset-x", "inset-y"),
  ...each(...spacing),
  ...each("scroll-px", "scroll-mt", "scroll-my"),
  ...each("w", "h", "size", "min-w", "max-w", "min-h", "max-h", "aspect", "basis"),
  ...each(
    "gap",
    "gap-x",
    "gap-y",
    "grid-cols",
    "grid-rows",
    "grid-flow",
    "col-span",
    "col-start",
    "row-span",
    "row-start",
    "order",
  ),
  flex: [{ flex: [isNumber, "auto", "none", "initial"] }],
  "flex-direction": [{ flex: ["row", "row-reverse", "col", "col-reverse"] }],
  "flex-wrap": [{ flex: ["wrap", "nowrap", "wrap-reverse"] }],
  grow: [{ grow: ["", isNumber] }],
  shrink: [{ shrink: ["", isNumber] }],
  ...each("items", "justify", "self", "justify-self", "justify-items", "content", "place-items"),
  overflow: [{ overflow: ["auto", "hidden", "clip", "visible", "scroll"] }],
  ...each("overflow-x", "overflow-y"),

  "font-size": [{ text: [...textSizes, isLength] }, ...headings],
  "text-color": [{ text: [isColor] }],
  "text-align": [{ text: ["left", "center", "right", "start", "end"] }],
  "font-weight": [{ font: ["normal", "medium", "semibold", "bold", "extrabold"] }],
  "text-transform": ["uppercase", "lowercase", "capitalize", "normal-case"],
  "font-style": ["italic", "not-italic"],
  "text-decoration": ["underline", "line-through", "no-underline"],
  truncate: ["truncate"],
  "text-overflow": ["text-ellipsis", "text-clip"],
  "text-wrap-style": [{ text: ["balance", "pretty"] }],
  "text-wrap": [{ wrap: [anything], break: [anything] }],
  ...each("leading", "tracking", "whitespace", "line-clamp", "underline-offset"),

  "bg-color": [{ bg: [isColor] }],
  "bg-image": [...one("bg-linear", "bg-radial"), "bg-none"],
  ...each("from", "to"),
  rounded: [{ rounded: ["", anything] }],
  ...each(...corners),
  ...borderWidths,
  "border-color": [{ border: [isColor] }],
  "border-style": [{ border: ["solid", "dashed", "dotted", "none"] }],
  shadow: [{ shadow: ["", anything] }],
  "ring-width": [{ ring: ["", isLength] }],
  "ring-color": [{ ring: [isColor] }],
  "object-fit": [{ object: ["contain", "cover", "fill", "none", "scale-down"] }],
  "object-position": [{ object: ["left", "center", "right", "top", "bottom"] }],
  "outline-width": [{ outline: [isLength] }],
  "outline-color": [{ outline: [isColor] }],
  ...each("outline-offset", "stroke", "fill", "brightness", "blur", "backdrop-blur"),
  ...each("opacity", "cursor", "pointer-events", "select", "resize"),
  transition: [{ transition: ["", anything] }],
  ...each("duration", "ease", "delay", "animate"),
  ...each("translate-x", "translate-y", "rotate", "scale"),
};

/** A utility for all sides undoes what was set for one. */
export const conflictingClassGroups: Record<string, string[]> = {
  overflow: ["overflow-x", "overflow-y"],
  inset: ["inset-x", "inset-y", "top", "right", "bottom", "left"],
  "inset-x": ["right", "left"],
  "inset-y": ["top", "bottom"],
  size: ["w", "h"],
  gap: ["gap-x", "gap-y"],
  flex: ["basis", "grow", "shrink"],
  p: ["px", "py", "pt", "pr", "pb", "pl"],
  px: ["pr", "pl"],
  py: ["pt", "pb"],
  m: ["mx", "my", "mt", "mr", "mb", "ml"],
  mx: ["mr", "ml"],
  my: ["mt", "mb"],
  "scroll-my": ["scroll-mt"],
  "font-size": ["leading"],
  "line-clamp": ["display", "overflow"],
  border: ["border-x", "border-y", ...sides.map((side) => `border-${side}`)],
  "border-x": ["border-r", "border-l"],
  "border-y": ["border-t", "border-b"],
  rounded: corners,
  truncate: ["text-overflow", "overflow", "overflow-x", "overflow-y", "whitespace"],
  "place-items": ["items", "justify-items"],
  "sr-only": spacing.concat([
    "position",
    "size",
    "w",
    "h",
    "overflow",
    "overflow-x",
    "overflow-y",
    "whitespace",
  ]),
};
