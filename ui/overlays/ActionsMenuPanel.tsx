import { KitIcon } from "../icons/KitIcon";
import type { ActionsMenuProps } from "./ActionsMenu";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from "./DropdownMenu";

/** Open from the start: it takes the place of the button that was pressed. */
const ActionsMenuPanel = ({ trigger, items, align = "end" }: ActionsMenuProps) => (
  <DropdownMenu defaultOpen>
    <DropdownMenuTrigger render={trigger} />
    <DropdownMenuContent align={align} sideOffset={4} className="min-w-48">
      {items.map(({ label, onSelect, isChosen }, index) => (
        <DropdownMenuItem
          // eslint-disable-next-line react/no-array-index-key -- two people may have the same name
          key={`${index} ${label}`}
          onSelect={onSelect}
          {...(isChosen !== undefined && { role: "menuitemradio", "aria-checked": isChosen })}
        >
          {label}
          {isChosen && (
            <KitIcon name="CheckOutline" size={16} className="ml-auto text-primary-dark" />
          )}
        </DropdownMenuItem>
      ))}
    </DropdownMenuContent>
  </DropdownMenu>
);

export default ActionsMenuPanel;
