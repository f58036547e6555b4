import { KitIcon } from "../icons/KitIcon";
import type { ActionsMenuProps } from "./ActionsMenu";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from "./DropdownMenu";

const colors = { danger: "text-error", success: "text-success" };

/** Open from the start: it takes the place of the button that was pressed. */
const ActionsMenuPanel = ({ trigger, items, align = "end" }: ActionsMenuProps) => (
  <DropdownMenu defaultOpen>
    <DropdownMenuTrigger render={trigger} />
    <DropdownMenuContent align={align} sideOffset={4} className="max-w-72 min-w-48">
      {items.map(({ label, onSelect, icon, color }, i) => (
        // Files may have the same name.
        <DropdownMenuItem
          key={`${i} ${label}`}
          onSelect={onSelect}
          className={color && colors[color]}
        >
          {icon && <KitIcon name={icon} className="shrink-0" />}
          <span className="truncate">{label}</span>
        </DropdownMenuItem>
      ))}
    </DropdownMenuContent>
  </DropdownMenu>
);

export default ActionsMenuPanel;
