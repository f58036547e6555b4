import type { ReactNode } from "react";
import type { OnStep } from "./SortHandle";

/** The rows of a sortable list, by their places: what they hold is the list's own matter. */
export interface SortableRowsProps {
  label: string;
  keys: readonly string[];
  renderRow: (index: number, handle: ReactNode) => ReactNode;
  onMove: (from: number, to: number) => void;
  onStep: OnStep;
  onDraggingChange?: ((isDragging: boolean) => void) | undefined;
  className?: string | undefined;
}
