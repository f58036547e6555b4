import type { ReactNode } from "react";
import { lazyOverlay } from "./lazyOverlay";
import type { ModalLayerProps } from "./ModalLayer";

export interface DialogProps extends Pick<
  ModalLayerProps,
  "opened" | "onOpenChange" | "initialFocus" | "persistent" | "role"
> {
  title: ReactNode;
  description?: ReactNode;
  /** Keeps the description for screen readers only. */
  descriptionHidden?: boolean;
  /** False takes the close button away. */
  closable?: boolean;
  className?: string;
  children?: ReactNode;
}

/** A dialog in the middle of the page, and a sheet at its bottom on phones. */
export const Dialog = lazyOverlay<DialogProps>(() => import("./DialogPanel"));
