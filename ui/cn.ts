import { clsx, type ClassValue } from "clsx";
import { createTailwindMerge } from "tailwind-merge";
import { classGroups, conflictingClassGroups } from "./classGroups";

// The library's own list of utilities weighs more than all else in here: ours has what we use.
const merge = createTailwindMerge(() => ({
  cacheSize: 500,
  theme: {},
  classGroups,
  conflictingClassGroups,
  conflictingClassGroupModifiers: {},
  orderSensitiveModifiers: ["*", "**", "after", "before", "backdrop", "file", "marker"],
}));

/** Joins the classes that hold; where two conflict, the later one wins. */
export const cn = (...classes: ClassValue[]): string => merge(clsx(classes));
