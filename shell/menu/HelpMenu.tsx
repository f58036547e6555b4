import { lazyMenu } from "../../ui/overlays/lazyMenu";
import { HelpMenuTrigger } from "./HelpMenuTrigger";

export const HelpMenu = lazyMenu(HelpMenuTrigger, () => import("./HelpMenuDropdown"));
