import { Accessibility, KeyboardSensor, PointerSensor } from "@dnd-kit/dom";
import { DragDropProvider } from "@dnd-kit/react";
import { isSortable, useSortable } from "@dnd-kit/react/sortable";

interface RowDraggingProps {
  keys: readonly string[];
  rows: ReadonlyMap<string, HTMLElement>;
  onMove: (from: number, to: number) => void;
  onDraggingChange?: ((isDragging: boolean) => void) | undefined;
}

interface DraggableRowProps extends Pick<RowDraggingProps, "rows"> {
  id: string;
  index: number;
}

// A grip does nothing else: no finger has to rest on it first.
const sensors = [
  PointerSensor.configure({ activationConstraints: () => undefined }),
  KeyboardSensor,
];

const DraggableRow = ({ id, index, rows }: DraggableRowProps) => {
  // Looked up once the rows are drawn.
  const element = {
    get current() {
      return rows.get(id);
    },
  };
  const handle = {
    get current() {
      return rows.get(id)?.querySelector("[data-grip]");
    },
  };
  useSortable({ id, index, element, handle });
  return null;
};

/** Lets the rows of a list be dragged. It comes beside them: what is in use there stays as it is. */
export default function RowDragging({ keys, rows, onMove, onDraggingChange }: RowDraggingProps) {
  return (
    <DragDropProvider
      // Its texts are English only: the grip's label and the list's announcements say it all.
      plugins={(defaults) => defaults.filter((plugin) => plugin !== Accessibility)}
      sensors={sensors}
      onDragStart={() => onDraggingChange?.(true)}
      onDragEnd={({ canceled, operation: { source } }) => {
        onDraggingChange?.(false);
        if (!canceled && isSortable(source)) onMove(source.initialIndex, source.index);
      }}
    >
      {keys.map((key, index) => (
        <DraggableRow key={key} id={key} index={index} rows={rows} />
      ))}
    </DragDropProvider>
  );
}
