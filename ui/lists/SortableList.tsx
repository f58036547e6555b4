import { useRef, useState, type ComponentType, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { SortHandle } from "./SortHandle";
import type { SortableRowsProps } from "./sortableRows";

const menuInUse =
  '[data-still] [aria-haspopup]:is(:focus, [aria-busy="true"], [aria-expanded="true"])';

/** The draggable rows replace the still ones, and would close a menu that was opened there. */
const loadDragging = async () => {
  const rows = await import("./DraggableRows");
  while (document.querySelector(menuInUse))
    await new Promise((resolve) => setTimeout(resolve, 200));
  return rows.default;
};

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

/** The same rows until dragging has loaded; without it the arrows do all. */
const StillRows = ({ label, keys, renderRow, onStep, className }: SortableRowsProps) => (
  <ol aria-label={label} className={className} data-still>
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
  const [Rows, setRows] = useState<ComponentType<SortableRowsProps>>(() => StillRows);
  useMountEffect(
    () =>
      void loadDragging().then(
        (loaded) => setRows(() => loaded),
        () => {},
      ),
  );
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
      <Rows {...rows} />
      <output className="sr-only">{moved}</output>
    </>
  );
};
