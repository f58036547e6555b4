/*
 * Draws the head row of a data table: a box that ticks all rows where there is a selection, a cell
 * per column, and a last cell where rows can unfold. It holds no state. A press on a sortable
 * caption hands the outcome of `nextSort` to `onSortChange`, a press on the box goes to the
 * selection, and the new look comes with the next props.
 */
import { useTranslation } from "react-i18next";
import { Checkbox } from "../forms/inputs/Checkbox";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import { isMainColumn, nextSort, type DataColumn, type Sort } from "./columns";
import { selectionState, toggleShown, type RowSelection } from "./selection";

interface DataTableHeaderProps<Row, SortId extends string> {
  columns: readonly DataColumn<Row, SortId>[];
  sort: Sort<SortId> | undefined;
  /**
   * Gets undefined when the order is dropped: presses on one column give ASC, DESC, then
   * undefined.
   */
  onSortChange: ((sort: Sort<SortId> | undefined) => void) | undefined;
  /**
   * Without it there is no tick column. Its `onToggleAll`, where given, replaces the ticking of
   * `selectableIds` and keeps the box usable while loading or with no ids.
   */
  selection: RowSelection<Row> | undefined;
  /** The ids of the rows shown that can be ticked. */
  selectableIds: readonly string[];
  /** The rows shown are those of an earlier question: they aren't ticked at once. */
  loading: boolean;
  hasDetails: boolean;
}

const orders = {
  ASC: { icon: "ArrowUpOutline", aria: "ascending" },
  DESC: { icon: "ArrowDownOutline", aria: "descending" },
} as const satisfies Record<Sort["direction"], { icon: KitIconName; aria: string }>;

export const DataTableHeader = <Row, SortId extends string>({
  columns,
  sort,
  onSortChange,
  selection,
  selectableIds,
  loading,
  hasDetails,
}: DataTableHeaderProps<Row, SortId>) => {
  const { t } = useTranslation("common");
  return (
    <thead>
      <tr>
        {selection && (
          <th scope="col" className="w-11">
            <Checkbox
              aria-label={t("table.selectAll")}
              checked={selectionState(selection, selectableIds)}
              disabled={(loading || !selectableIds.length) && !selection.onToggleAll}
              onCheckedChange={
                selection.onToggleAll ??
                (() => selection.onChange(toggleShown(selection, selectableIds)))
              }
            />
          </th>
        )}
        {columns.map((column, i) => {
          // The markup tests `column.sortable` rather than this `sortable`, since that narrows
          // `column.id` to SortId for `nextSort`. As for widths, 300 in a container 500px wide
          // gives a minimum of min(300, 275) = 275px, or 200px for the main column.
          const { id, header, sortable, sorted, width, maxWidth, align, isActions } = column;
          // The order asked for through `sort` wins; a column it doesn't name falls back to its
          // own `sorted`.
          const direction = sort?.id === id ? sort.direction : sorted;
          // Undefined without a direction: a sortable column then says "none" and shows the icon
          // for both ways, another has no aria-sort.
          const order = direction && orders[direction];
          return (
            <th
              key={id}
              scope="col"
              data-main={isMainColumn(columns, i) || undefined}
              data-end={isActions}
              data-align={align}
              aria-sort={order?.aria ?? (sortable ? "none" : undefined)}
              style={{
                width: maxWidth ?? width,
                // Beside the column that stays, any other can be seen whole.
                minWidth: width && `min(${width}px, ${isMainColumn(columns, i) ? 40 : 55}cqi)`,
                maxWidth,
              }}
            >
              {column.sortable ? (
                <button
                  type="button"
                  className="-mx-1 inline-flex min-h-6 items-center gap-1 rounded-sm px-1 hover:text-neutral-darkest"
                  onClick={() => onSortChange?.(nextSort(sort, column.id))}
                >
                  {header}
                  <KitIcon name={order?.icon ?? "ChevronUpDownOutline"} size={12} />
                </button>
              ) : (
                header
              )}
            </th>
          );
        })}
        {hasDetails && (
          <th scope="col" data-end className="table__unfold">
            <span className="sr-only">{t("table.details")}</span>
          </th>
        )}
      </tr>
    </thead>
  );
};
