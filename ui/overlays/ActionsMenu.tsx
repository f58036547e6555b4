import { cloneElement, type ComponentProps, type ReactElement } from "react";
import { lazyMenu, type MenuTriggerEvents } from "./lazyMenu";

export interface ActionsMenuProps {
  /** The button that opens it. */
  trigger: ReactElement<ComponentProps<"button">>;
  items: readonly {
    label: string;
    onSelect: () => void;
    /** Given where one entry of several holds. */
    isChosen?: boolean;
  }[];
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
