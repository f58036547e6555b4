import type { ReactNode, RefObject } from "react";
import { lazyOverlay } from "./lazyOverlay";

export interface BottomDrawerProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  title: ReactNode;
  /** For screen readers only. */
  description?: ReactNode;
  /** Leaves the title to screen readers. The children then bring their own way to close. */
  hideHeader?: boolean;
  /** Focused on opening, instead of the drawer itself. */
  initialFocus?: RefObject<HTMLElement | null>;
  className?: string;
  children?: ReactNode;
}

/** A sheet from the bottom of a phone's screen, which can be swiped away. */
export const BottomDrawer = lazyOverlay<BottomDrawerProps>(() => import("./BottomDrawerPanel"));
