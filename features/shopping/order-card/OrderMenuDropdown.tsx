/*
 * Draws the wide-screen form of OrderMenu, with its button as the trigger and its entries as menu
 * items. OrderMenu keeps the open state's path and the button's props; here they are just
 * connected to the dropdown.
 */
import { Menu } from "@base-ui/react/menu";
import { Button } from "../../../ui/controls/Button";
import { KitIcon } from "../../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";
import { DropdownMenuEntry } from "../../../ui/overlays/DropdownMenuEntry";
import { menuLoader, type OrderMenuEntry, type OrderMenuProps } from "./OrderMenu";

const Entry = ({ icon, label, checked, disabled = false, onSelect }: OrderMenuEntry) => {
  const content = (
    <>
      <KitIcon name={icon} className="shrink-0" />
      <span>{label}</span>
    </>
  );
  // Undefined makes a plain entry, while false makes a switch that is off. The switch doesn't keep
  // its own state: onSelect is told of the press, and the mark moves when a new checked comes in.
  return checked === undefined ? (
    <DropdownMenuEntry disabled={disabled} onSelect={onSelect}>
      {content}
    </DropdownMenuEntry>
  ) : (
    <Menu.CheckboxItem
      checked={checked}
      disabled={disabled}
      onCheckedChange={onSelect}
      className="menu-item menu-item--entry data-checked:text-primary-dark"
    >
      {content}
    </Menu.CheckboxItem>
  );
};

const OrderMenuDropdown = ({
  isOpen,
  onOpenChange,
  button,
  entries,
  loading,
  align = "end",
  className,
}: OrderMenuProps) => (
  <DropdownMenu open={isOpen} onOpenChange={onOpenChange}>
    <DropdownMenuTrigger render={<Button {...button} />} />
    <DropdownMenuContent align={align} sideOffset={8} className={className}>
      {loading ? menuLoader : entries.map((entry) => <Entry {...entry} key={entry.key} />)}
    </DropdownMenuContent>
  </DropdownMenu>
);

/**
 * A default export, as the lazy import in OrderMenu expects one.
 */
export default OrderMenuDropdown;
