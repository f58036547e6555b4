import { cloneElement, type ComponentProps, type ReactElement } from "react";
import type { KitIconName } from "../icons/KitIcon";
import { lazyMenu, type MenuTriggerEvents } from "./lazyMenu";

interface Action {
  label: string;
  onSelect: () => void;
  icon?: KitIconName;
  /** Takes something away: it stands apart, in the colour of danger. */
  destructive?: boolean;
  /** Accepts something. */
  positive?: boolean;
  /** Given where one of several entries holds. */
  isChosen?: boolean;
}

export interface ActionsMenuProps {
  /** The button that opens it. */
  trigger: ReactElement<ComponentProps<"button">>;
  items: readonly Action[];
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
