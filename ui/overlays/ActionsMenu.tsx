import { cloneElement, type ComponentProps, type ReactElement } from "react";
import type { KitIconName } from "../icons/KitIcon";
import { lazyMenu, type MenuTriggerEvents } from "./lazyMenu";

export interface MenuAction {
  label: string;
  onSelect: () => void;
  icon?: KitIconName;
  color?: "danger" | "success";
}

export interface ActionsMenuProps {
  /** The button that opens it. */
  trigger: ReactElement<ComponentProps<"button">>;
  items: readonly MenuAction[];
  align?: "start" | "center" | "end" | undefined;
}

const Trigger = ({
  trigger,
  items: _items,
  align: _align,
  ...events
}: ActionsMenuProps & MenuTriggerEvents) =>
  cloneElement(trigger, { "aria-haspopup": "menu", ...events });

/** What can be done with one thing, behind a button. */
export const ActionsMenu = lazyMenu<ActionsMenuProps>(Trigger, () => import("./ActionsMenuPanel"));
