import { clsx, type ClassValue } from "clsx";
import { extendTailwindMerge } from "tailwind-merge";

const textStyles = [
  "heading-1",
  "heading-2",
  "heading-3",
  "heading-4",
  "text-subtitle",
  "text-large",
  "text-body",
  "text-caption",
  "text-note",
  "text-button",
];

// Our text styles are sizes, not colours: a colour beside one must not replace it.
const merge = extendTailwindMerge({ extend: { classGroups: { "font-size": textStyles } } });

/** Joins the classes that hold; where two conflict, the later one wins. */
export const cn = (...classes: ClassValue[]): string => merge(clsx(classes));
