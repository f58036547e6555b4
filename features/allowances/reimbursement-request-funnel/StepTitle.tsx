import type { ReactNode } from "react";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { takeFocus } from "../../../ui/takeFocus";

/** The heading of a step, from which the keyboard and screen readers go on. */
export const StepTitle = ({ children }: { children: ReactNode }) => (
  <OverlayTitle ref={takeFocus} tabIndex={-1} bold className="pr-10 outline-none">
    {children}
  </OverlayTitle>
);
