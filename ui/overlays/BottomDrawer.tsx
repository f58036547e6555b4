import type { ReactNode } from "react";
import { lazyOverlay } from "./lazyOverlay";

export interface BottomDrawerProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  title: ReactNode;
  /** For screen readers only. */
  description?: ReactNode;
  className?: string;
  children?: ReactNode;
}

/** A sheet from the bottom of a phone's screen, which can be swiped away. */
export const BottomDrawer = lazyOverlay<BottomDrawerProps>(() => import("./BottomDrawerPanel"));
