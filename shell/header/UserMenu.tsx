import { lazyMenu } from "../../ui/overlays/lazyMenu";
import { UserMenuTrigger } from "./UserMenuTrigger";

/** The menu under the person's picture. */
export const UserMenu = lazyMenu(UserMenuTrigger, () => import("./UserMenuDropdown"));
