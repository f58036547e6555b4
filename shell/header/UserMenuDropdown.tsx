import type { ComponentProps } from "react";
import { DropdownMenu, DropdownMenuTrigger } from "../../ui/overlays/DropdownMenu";
import { UserMenuContent } from "./UserMenuContent";
import { UserMenuTrigger } from "./UserMenuTrigger";

/** Open from the start: it takes the place of the trigger that was pressed. */
const UserMenuDropdown = (props: ComponentProps<typeof UserMenuTrigger>) => (
  <DropdownMenu defaultOpen>
    <DropdownMenuTrigger render={<UserMenuTrigger {...props} />} />
    <UserMenuContent />
  </DropdownMenu>
);

export default UserMenuDropdown;
