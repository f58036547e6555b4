import type { ReactNode } from "react";
import { lazyOverlay } from "./lazyOverlay";

export interface DrawerProps {
  isOpen: boolean;
  /** Asks the caller to close it: the drawer never closes itself. */
  onCloseModal: () => void;
  hideBackButton?: boolean;
  /** Neither Escape nor a press beside the panel closes it. */
  disableBackgroundClick?: boolean;
  /** Back closes it too. Not for a drawer that the address opens. */
  closesOnBack?: boolean;
  className?: string;
  rootClassName?: string;
  /** Names the drawer for screen readers when nothing in it is an OverlayTitle. */
  label?: string;
  children?: ReactNode;
}

const Panel = lazyOverlay<DrawerProps & { opened: boolean }>(() => import("./DrawerPanel"));

/** A panel from the right edge, over the whole screen on phones. */
export const Drawer = (props: DrawerProps) => <Panel opened={props.isOpen} {...props} />;
