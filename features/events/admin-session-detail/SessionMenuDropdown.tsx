/*
 * Draws the open menu of a session from the flags in `can`. Stopping, cancelling and deleting call
 * back to the settings button, while updating, duplicating and adding a price are links into the
 * session form. The flags alone decide which items appear; nothing is checked again here.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";
import { SessionMenuTrigger, type SessionMenuProps } from "./SessionMenuTrigger";

/**
 * Shared by three links: as it stands for updating, with `/copy` for duplicating, and with the
 * `addPrice` search value for a new price.
 */
const form = "/admin/gathering/update/$gatheringId/sessions/$sessionId";

const SessionMenuDropdown = ({ can, params, onStop, onCancel, onDelete }: SessionMenuProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSessionSettingsButton",
  });
  // The name is limited to the keys of `can`, so an action and its label share one word: "update"
  // reads `buttons.update`. A new action needs a text under the same key.
  const content = (icon: KitIconName, name: keyof typeof can) => (
    <>
      <KitIcon name={icon} className="shrink-0" />
      {t(`buttons.${name}`)}
    </>
  );
  // The separator needs an item on both sides. A cancelled session in an event that goes on has
  // delete and duplicate if another session exists, so the line shows; as the only session it has
  // just duplicate, and no line.
  const hasDanger = can.stop || can.cancel || can.delete;
  const hasOthers = can.update || can.duplicate || can.addPrice;

  // The menu is open as soon as it mounts, and its trigger is the same button that the settings
  // button hands to lazyMenu, so the two look alike.
  return (
    <DropdownMenu defaultOpen>
      <DropdownMenuTrigger render={<SessionMenuTrigger />} />
      <DropdownMenuContent align="end" className="w-64">
        {can.stop && (
          <DropdownMenuItem className="text-error" onSelect={onStop}>
            {content("ForbiddenOutline", "stop")}
          </DropdownMenuItem>
        )}
        {can.cancel && (
          <DropdownMenuItem className="text-error" onSelect={onCancel}>
            {content("CrossOutline", "cancel")}
          </DropdownMenuItem>
        )}
        {can.delete && (
          <DropdownMenuItem className="text-error" onSelect={onDelete}>
            {content("CrossOutline", "delete")}
          </DropdownMenuItem>
        )}
        {hasDanger && hasOthers && <DropdownMenuSeparator />}
        {can.update && (
          <DropdownMenuItem render={<Link to={form} params={params} />}>
            {content("EditOutline", "update")}
          </DropdownMenuItem>
        )}
        {can.duplicate && (
          <DropdownMenuItem render={<Link to={`${form}/copy`} params={params} />}>
            {content("DuplicateOutline", "duplicate")}
          </DropdownMenuItem>
        )}
        {can.addPrice && (
          <DropdownMenuItem render={<Link to={form} params={params} search={{ addPrice: true }} />}>
            {content("PlusOutline", "addPrice")}
          </DropdownMenuItem>
        )}
      </DropdownMenuContent>
    </DropdownMenu>
  );
};

/**
 * The settings button passes the import of this whole module to lazyMenu, so the component is its
 * default export.
 */
export default SessionMenuDropdown;
