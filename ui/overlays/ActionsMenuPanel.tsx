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
      {items.map(({ label, onSelect }) => (
        <DropdownMenuItem key={label} onSelect={onSelect}>
          {label}
        </DropdownMenuItem>
      ))}
    </DropdownMenuContent>
  </DropdownMenu>
);

export default ActionsMenuPanel;
