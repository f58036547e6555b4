/*
 * Turns the shelf groups into a tree of category records two levels deep. Each parent is inserted
 * before its children, which hold its record and take over its tags. Only the children go into the
 * returned map, so later seeding finds a shelf's category and drawings by key.
 */
import type { Database } from "../../database";
import { shelfGroups } from "../data/categories";
import { iconPath } from "../pictures/addresses";
import type { DrawingName } from "../pictures/drawings";
import type { CategoryRecord } from "../records";
import { stableId } from "../stableId";

export interface SeededShelf {
  category: CategoryRecord;
  things: readonly DrawingName[];
}

/** Adds the tree and gives its lower level, by the key of its shelf. */
export const seedCategories = (db: Database): Map<string, SeededShelf> => {
  const shelves = new Map<string, SeededShelf>();
  for (const { key, fr, en, icon, tags, shelves: children } of shelfGroups) {
    // The set drops repeats among the children, the filter a second copy of the icon. Icon A with
    // children [A, B] and [B, C] gives [A, B, C], so the background is B, never the icon again
    // unless nothing else is left.
    const things = [icon, ...new Set(children.flatMap((child) => child.things))].filter(
      (thing, index, all) => all.indexOf(thing) === index,
    );
    const parent = db.categories.insert({
      __typename: "Category",
      id: stableId(`category ${key}`),
      name: { fr, en },
      parent: null,
      tags,
      iconPath: iconPath(icon),
      backgroundPath: iconPath(things[1] ?? icon),
    });
    for (const child of children) {
      const category = db.categories.insert({
        __typename: "Category",
        id: stableId(`category ${child.key}`),
        name: { fr: child.fr, en: child.en },
        parent,
        tags,
        iconPath: iconPath(child.things[0]),
        backgroundPath: iconPath(child.things[1] ?? child.things[0]),
      });
      shelves.set(child.key, { category, things: child.things });
    }
  }
  return shelves;
};
