import { Suspense, useState, type ReactNode } from "react";
import { patientLazy } from "../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { SortHandle } from "./SortHandle";
import type { SortableRowsProps } from "./sortableRows";

const DraggableRows = patientLazy(() => import("./DraggableRows"));

interface SortableListProps<Item> {
  /** Names the list for assistive technology. */
  label: string;
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** Draws a row with its handle in it: a grip, and two arrows with the same result as a drag. */
  renderItem: (item: Item, index: number, handle: ReactNode) => ReactNode;
  /** Told the places from 0. The caller holds the order, and changes it at once. */
  onMove: (item: Item, from: number, to: number) => void;
  /** For what must wait while a row is held, such as more rows. */
  onDraggingChange?: (isDragging: boolean) => void;
  disabled?: boolean;
  className?: string;
}

/** The same rows until dragging has loaded. */
const StillRows = ({ label, keys, renderRow, onMove, disabled, className }: SortableRowsProps) => (
  <ol aria-label={label} className={className}>
    {keys.map((key, index) => (
      <li key={key}>
        {renderRow(
          index,
          <SortHandle index={index} count={keys.length} disabled={disabled} onMove={onMove} />,
        )}
      </li>
    ))}
  </ol>
);

/** A list that is put in order by dragging, by keys or by the arrows of each row. */
export const SortableList = <Item,>({
  items,
  keyOf,
  renderItem,
  onMove,
  disabled = false,
  ...props
}: SortableListProps<Item>) => {
  const { t } = useTranslation("common");
  const [moved, setMoved] = useState("");

  const rows: SortableRowsProps = {
    ...props,
    disabled,
    keys: items.map(keyOf),
    renderRow: (index, handle) => {
      const item = items[index];
      return item === undefined ? null : renderItem(item, index, handle);
    },
    onMove: (from, to) => {
      const item = items[from];
      if (from === to || item === undefined) return;
      onMove(item, from, to);
      setMoved(t("sortable.moved", { position: to + 1, total: items.length }));
    },
  };

  return (
    <>
      <Suspense fallback={<StillRows {...rows} />}>
        <DraggableRows {...rows} />
      </Suspense>
      <output className="sr-only">{moved}</output>
    </>
  );
};
