import type { BaseUIEvent } from "@base-ui/react/types";
import type { KeyboardEvent } from "react";

/** Enter with nothing to take yet would send the form around, and forget what was typed. */
export const waitForOptions = (event: BaseUIEvent<KeyboardEvent<HTMLInputElement>>) => {
  if (event.key !== "Enter" || event.currentTarget.hasAttribute("aria-activedescendant")) return;
  event.preventDefault();
  event.preventBaseUIHandler();
};
