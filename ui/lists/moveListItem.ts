/** A copy of the list with one item taken out and put back at another place. */
export const moveListItem = <Item>(list: readonly Item[], from: number, to: number): Item[] => {
  const copy = [...list];
  copy.splice(to, 0, ...copy.splice(from, 1));
  return copy;
};
