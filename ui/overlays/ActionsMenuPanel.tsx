/*
 * Draws the menu's entries from the caller's actions, with the caller's button as the trigger. A
 * destructive entry gets a separator before it unless it comes first: Edit and Delete have one
 * line between them, Delete alone has none. An entry with isChosen, even false, is announced as a
 * radio item, and true adds the check mark. A single icon among the entries makes the whole menu
 * wider.
 */
import { Fragment } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import type { ActionsMenuProps } from "./ActionsMenu";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "./DropdownMenu";

/** Open from the start: it takes the place of the button that was pressed. */
const ActionsMenuPanel = ({ trigger, items, align = "end" }: ActionsMenuProps) => (
  <DropdownMenu defaultOpen>
    <DropdownMenuTrigger render={trigger} />
    <DropdownMenuContent
      align={align}
      sideOffset={4}
      className={items.some(({ icon }) => icon) ? "max-w-96 min-w-80" : "min-w-48"}
    >
      {items.map(({ label, onSelect, icon, destructive, positive, isChosen }, i) => (
        // Files and people may have the same name.
        <Fragment key={`${i} ${label}`}>
          {destructive && i > 0 && <DropdownMenuSeparator />}
          <DropdownMenuItem
            onSelect={onSelect}
            {...(isChosen !== undefined && { role: "menuitemradio", "aria-checked": isChosen })}
            className={cn(icon && "gap-2", destructive && "text-error", positive && "text-success")}
          >
            {icon && <KitIcon name={icon} size={16} className="shrink-0" />}
            <span className="truncate">{label}</span>
            {isChosen && (
              <KitIcon name="CheckOutline" size={16} className="ml-auto text-primary-dark" />
            )}
          </DropdownMenuItem>
        </Fragment>
      ))}
    </DropdownMenuContent>
  </DropdownMenu>
);

/**
 * ActionsMenu reaches this through import(), so the menu's code loads apart from the button. A
 * static import would undo that.
 */
export default ActionsMenuPanel;
