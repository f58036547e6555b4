import { useId, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Checkbox } from "../forms/inputs/Checkbox";
import { KitIcon } from "../icons/KitIcon";
import { isMainColumn, type DataColumn } from "./columns";
import { PressableRow } from "./PressableRow";
import { isSelected, toggleId, type RowSelection } from "./selection";

interface DataTableRowProps<Row> {
  row: Row;
  index: number;
  id: string;
  columns: readonly DataColumn<Row>[];
  columnCount: number;
  selection: RowSelection<Row> | undefined;
  /** Drawn under the row while it is unfolded; absent when no row has any. */
  renderDetail: ((row: Row) => ReactNode) | undefined;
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
  const rowId = useId();
  const selected = Boolean(selection && isSelected(selection, id));
  const isOpen = isUnfolded && hasDetail;
  const press = onPress && (() => onPress(row));
  const unfold = hasDetail ? () => setIsUnfolded(!isUnfolded) : undefined;

  return (
    <>
      <PressableRow
        id={rowId}
        onPress={press}
        aria-labelledby={press && `${rowId}-name`}
        className={cn(selected && "table__row--selected", isOpen && "table__row--open")}
      >
        {selection && (
          <td>
            <Checkbox
              aria-label={t("table.selectRow", { row: index + 1 })}
              checked={selected}
              disabled={!(selection.isSelectable?.(row) ?? true)}
              onCheckedChange={() => selection.onChange(toggleId(selection.ids, id))}
            />
          </td>
        )}
        {columns.map(({ id: columnId, cell, maxWidth, align, isCut, isActions }, i) => (
          <td
            key={columnId}
            id={isMainColumn(columns, i) ? `${rowId}-name` : undefined}
            data-main={isMainColumn(columns, i) || undefined}
            data-end={isActions}
            data-cut={isCut}
            data-align={align}
            className={cellClassName}
            style={{ maxWidth }}
          >
            {isActions ? <div>{cell(row, index)}</div> : cell(row, index)}
          </td>
        ))}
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
