import type { BaseUIEvent } from "@base-ui/react/types";
import type { KeyboardEvent } from "react";

/** With its menu closed, Escape is for the dialog around: the control would empty itself. */
export const keepValueOnEscape = (event: BaseUIEvent<KeyboardEvent<HTMLInputElement>>) => {
  if (event.key === "Escape" && event.currentTarget.getAttribute("aria-expanded") !== "true")
    event.preventBaseUIHandler();
};
