import type { ReactNode } from "react";

/** The rows of a sortable list, by their places: what they hold is the list's own matter. */
export interface SortableRowsProps {
  label: string;
  keys: readonly string[];
  renderRow: (index: number, handle: ReactNode) => ReactNode;
  onMove: (from: number, to: number) => void;
  onDraggingChange?: ((isDragging: boolean) => void) | undefined;
  disabled: boolean;
  className?: string | undefined;
}
