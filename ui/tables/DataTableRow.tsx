/*
 * Draws one body row of a data table and, while it is unfolded, a second row under it with the
 * detail. A click on the row outside its controls and a click on the main cell's button both end
 * in `press`. Ticking goes out through `selection.onChange`, whereas the unfolded state lives here
 * and is lost when the row unmounts.
 */
import { useId, useState, type MouseEvent, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Checkbox } from "../forms/inputs/Checkbox";
import { KitIcon } from "../icons/KitIcon";
import { isMainColumn, type DataColumn } from "./columns";
import { hasMarkedText } from "./hasMarkedText";
import { PressableRow } from "./PressableRow";
import { isSelected, toggleId, type RowSelection } from "./selection";

interface DataTableRowProps<Row> {
  row: Row;
  index: number;
  id: string;
  columns: readonly DataColumn<Row>[];
  /**
   * The detail cell spans this many columns, so it has to include those for ticking and unfolding.
   */
  columnCount: number;
  selection: RowSelection<Row> | undefined;
  /** Drawn under the row while it is unfolded; absent when no row has any. */
  renderDetail: ((row: Row) => ReactNode) | undefined;
  /**
   * Where `renderDetail` is given but this is false, the last cell is still drawn, only empty,
   * which keeps the row in line with the others.
   */
  hasDetail: boolean;
  onPress: ((row: Row) => void) | undefined;
  cellClassName: string | undefined;
}

export const DataTableRow = <Row,>({
  row,
  index,
  id,
  columns,
  columnCount,
  selection,
  renderDetail,
  hasDetail,
  onPress,
  cellClassName,
}: DataTableRowProps<Row>) => {
  const { t } = useTranslation("common");
  const [isUnfolded, setIsUnfolded] = useState(false);
  // Ties the controls to their row for assistive technology: the main cell describes the tick box,
  // the whole row the unfold button.
  const rowId = useId();
  const selected = Boolean(selection && isSelected(selection, id));
  // `isUnfolded` outlasts a `hasDetail` that turns false: the detail goes away and is open again
  // once there is one.
  const isOpen = isUnfolded && hasDetail;
  // Stays undefined without `onPress`, so that neither the row nor its main cell becomes
  // pressable. A click that ends the marking of text is dropped.
  const press = onPress && ((event: MouseEvent) => !hasMarkedText(event) && onPress(row));
  const unfold = hasDetail ? () => setIsUnfolded(!isUnfolded) : undefined;

  // The main cell becomes a button so that the keyboard can do what a click on the row does,
  // unless `hasOpener` says it has such a control. The button's click bubbles up to the row too,
  // but PressableRow skips clicks on controls, so `press` runs once.
  const contentOf = ({ cell, isActions, hasOpener }: DataColumn<Row>, isMain: boolean) => {
    const content = cell(row, index);
    if (isActions) return <div>{content}</div>;
    if (!press || !isMain || hasOpener) return content;
    return (
      <button type="button" className="block rounded-sm text-start select-text" onClick={press}>
        {content}
      </button>
    );
  };

  return (
    <>
      <PressableRow
        id={rowId}
        onPress={press}
        className={cn(selected && "table__row--selected", isOpen && "table__row--open")}
      >
        {selection && (
          <td>
            <Checkbox
              aria-label={t("table.selectRow", { row: index + 1 })}
              aria-describedby={`${rowId}-name`}
              checked={selected}
              disabled={!(selection.isSelectable?.(row) ?? true)}
              onCheckedChange={() => selection.onChange(toggleId(selection.ids, id))}
            />
          </td>
        )}
        {columns.map((column, i) => {
          const isMain = isMainColumn(columns, i);
          return (
            <td
              key={column.id}
              id={isMain ? `${rowId}-name` : undefined}
              data-main={isMain || undefined}
              data-end={column.isActions}
              data-cut={column.isCut}
              data-align={column.align}
              className={cellClassName}
              style={{ maxWidth: column.maxWidth }}
            >
              {contentOf(column, isMain)}
            </td>
          );
        })}
        {renderDetail && (
          <td data-end>
            {hasDetail && (
              <button
                type="button"
                aria-expanded={isOpen}
                aria-label={t("table.details")}
                aria-describedby={rowId}
                className="-m-2 grid size-8 place-items-center rounded-full hover:bg-neutral-lighter"
                onClick={unfold}
              >
                <KitIcon
                  name="ChevronDownOutline"
                  className={cn("transition-transform", isOpen && "rotate-180")}
                />
              </button>
            )}
          </td>
        )}
      </PressableRow>
      {isOpen && (
        <tr>
          <td colSpan={columnCount}>
            <div className="table__detail">{renderDetail?.(row)}</div>
          </td>
        </tr>
      )}
    </>
  );
};
