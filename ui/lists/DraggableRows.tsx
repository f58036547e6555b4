import { Accessibility } from "@dnd-kit/dom";
import { DragDropProvider } from "@dnd-kit/react";
import { isSortable, useSortable } from "@dnd-kit/react/sortable";
import { cn } from "../cn";
import { SortHandle } from "./SortHandle";
import type { SortableRowsProps } from "./sortableRows";

interface RowProps extends Pick<SortableRowsProps, "renderRow" | "onStep"> {
  id: string;
  index: number;
  count: number;
}

const DraggableRow = ({ id, index, count, renderRow, onStep }: RowProps) => {
  const { ref, handleRef, isDragging } = useSortable({ id, index });
  return (
    <li ref={ref} className={cn("bg-white", isDragging && "z-10 rounded-md shadow-lg")}>
      {renderRow(
        index,
        <SortHandle gripRef={handleRef} index={index} count={count} onStep={onStep} />,
      )}
    </li>
  );
};

export default function DraggableRows({
  label,
  keys,
  renderRow,
  onMove,
  onStep,
  onDraggingChange,
  className,
}: SortableRowsProps) {
  return (
    <DragDropProvider
      // Its texts are English only: the grip's label and the list's announcements say it all.
      plugins={(defaults) => defaults.filter((plugin) => plugin !== Accessibility)}
      onDragStart={() => onDraggingChange?.(true)}
      onDragEnd={({ canceled, operation: { source } }) => {
        onDraggingChange?.(false);
        if (!canceled && isSortable(source)) onMove(source.initialIndex, source.index);
      }}
    >
      <ol aria-label={label} className={className}>
        {keys.map((key, index) => (
          <DraggableRow
            key={key}
            id={key}
            index={index}
            count={keys.length}
            renderRow={renderRow}
            onStep={onStep}
          />
        ))}
      </ol>
    </DragDropProvider>
  );
}
