import { lazyMenu } from "../../../ui/overlays/lazyMenu";
import { TicketMenuTrigger } from "./TicketMenuTrigger";

/** What can be done with a ticket. */
export const TicketMenu = lazyMenu(TicketMenuTrigger, () => import("./TicketMenuDropdown"));
