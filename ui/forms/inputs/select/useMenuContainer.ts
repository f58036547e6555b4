import { useState } from "react";
import "./menuLayer.css";

/** Where a menu is drawn: in the dialog around its control, whose edges would cut it otherwise. */
export const useMenuContainer = (inPlace = false) => {
  const [container, setContainer] = useState<HTMLElement>();
  const findContainer = (control: HTMLElement | null) => {
    if (!control) return;
    setContainer(
      inPlace
        ? control
        : (control.closest<HTMLElement>('div[role="dialog"], div[role="alertdialog"]') ??
            undefined),
    );
  };
  return { container, findContainer };
};
