export interface RowSelection<Row> {
  /** The ticked rows or, in exclusion mode, those left out of all. */
  ids: readonly string[];
  onChange: (ids: string[]) => void;
  exclusion?: boolean;
  /** Takes over the box in the header, which otherwise ticks and unticks the rows shown. */
  onToggleAll?: () => void;
  isSelectable?: (row: Row) => boolean;
}

type Chosen = Pick<RowSelection<never>, "ids" | "exclusion">;

export const isSelected = ({ ids, exclusion = false }: Chosen, id: string): boolean =>
  ids.includes(id) !== exclusion;

export const toggleId = (ids: readonly string[], id: string): string[] =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** Ticks every row shown, or unticks them when all are; rows of other pages stay as they are. */
export const toggleShown = (selection: Chosen, shown: readonly string[]): string[] => {
  const isFull = shown.every((id) => isSelected(selection, id));
  const changed = shown.filter((id) => isSelected(selection, id) === isFull);
  return changed.reduce(toggleId, [...selection.ids]);
};

export const selectionState = (
  selection: Chosen,
  shown: readonly string[],
): boolean | "indeterminate" => {
  if (shown.length && shown.every((id) => isSelected(selection, id))) return true;
  return selection.ids.length || selection.exclusion ? "indeterminate" : false;
};
