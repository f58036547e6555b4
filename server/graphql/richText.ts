/**
 * The client sends the styles of rich texts as `data-style`, because its way here strips `style`.
 * They are given back before anything is stored.
 */
export const restoreStyles = <Value>(value: Value): Value => {
  const restore = (item: unknown): unknown => {
    if (typeof item === "string") return item.replaceAll('data-style="', 'style="');
    if (Array.isArray(item)) return item.map(restore);
    if (typeof item !== "object" || item === null || item instanceof Date) return item;
    return Object.fromEntries(Object.entries(item).map(([key, entry]) => [key, restore(entry)]));
  };
  return restore(value) as Value;
};
