/** The first category in capitals, and how many others there are. */
export const parentCategoriesLabel = ([first, ...others]: readonly {
  name: string;
}[]): string | undefined =>
  first && first.name.toUpperCase() + (others.length ? ` (+${others.length})` : "");
