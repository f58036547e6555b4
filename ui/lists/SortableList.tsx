import { Suspense, useRef, useState, type ReactNode } from "react";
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
  className?: string;
}

/** The same rows until dragging has loaded. Not to be pressed yet: a menu would close as they go. */
const StillRows = ({ label, keys, renderRow, onStep, className }: SortableRowsProps) => (
  <ol inert aria-label={label} className={className}>
    {keys.map((key, index) => (
      <li key={key}>
        {renderRow(index, <SortHandle index={index} count={keys.length} onStep={onStep} />)}
      </li>
    ))}
  </ol>
);

/** How long a press at the same place still means the row that has just left it, in ms. */
const pressAgain = 1000;

/** A list that is put in order by dragging, by keys or by the arrows of each row. */
export const SortableList = <Item,>({
  items,
  keyOf,
  renderItem,
  onMove,
  ...props
}: SortableListProps<Item>) => {
  const { t } = useTranslation("common");
  const [moved, setMoved] = useState("");
  const last = useRef<{ index: number; step: number; at: number; key: string; arrow: HTMLElement }>(
    undefined,
  );
  const keys = items.map(keyOf);

  const move = (from: number, to: number) => {
    const item = items[from];
    if (from === to || item === undefined || items[to] === undefined) return;
    onMove(item, from, to);
    setMoved(t("sortable.moved", { position: to + 1, total: items.length }));
  };

  const rows: SortableRowsProps = {
    ...props,
    keys,
    renderRow: (index, handle) => {
      const item = items[index];
      return item === undefined ? null : renderItem(item, index, handle);
    },
    onMove: move,
    onStep: (index, step, { detail, timeStamp: at, currentTarget }) => {
      const before = last.current;
      // Keys follow the row with the focus; a finger stays, and its neighbour slides under it.
      const isAgain =
        detail > 0 &&
        before?.index === index &&
        before.step === step &&
        at - before.at < pressAgain &&
        keys.includes(before.key);
      const from = isAgain ? keys.indexOf(before.key) : index;
      const arrow = isAgain ? before.arrow : currentTarget;
      last.current = { index, step, at, key: keys[from] ?? "", arrow };
      arrow.focus({ preventScroll: true });
      move(from, from + step);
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
