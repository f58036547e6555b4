/*
 * Renders a ticket's menu, with an entry for each handler it is given. TicketMenu loads it on
 * demand through lazyMenu, next to the plain trigger, and the same TicketMenuTrigger serves as the
 * button here.
 */
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";
import { TicketMenuTrigger, type TicketMenuProps } from "./TicketMenuTrigger";

const TicketMenuDropdown = ({ name, onEdit, onDuplicate, onRemove }: TicketMenuProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringSessionsFormCard" });
  // Open from its first render, so no second click is needed once it is mounted. The trigger gets
  // just the name; the handlers belong to the entries. The separator needs a removal and at least
  // one other action, so that it never stands at the end alone.
  return (
    <DropdownMenu defaultOpen>
      <DropdownMenuTrigger render={<TicketMenuTrigger name={name} />} />
      <DropdownMenuContent align="end" className="w-56">
        {onRemove && (
          <DropdownMenuItem onSelect={onRemove} className="text-error">
            <KitIcon name="TrashOutline" />
            {t("buttons.removePrice")}
          </DropdownMenuItem>
        )}
        {onRemove && (onDuplicate ?? onEdit) && <DropdownMenuSeparator />}
        {onDuplicate && (
          <DropdownMenuItem onSelect={onDuplicate}>
            <KitIcon name="DuplicateOutline" />
            {t("buttons.duplicatePrice")}
          </DropdownMenuItem>
        )}
        {onEdit && (
          <DropdownMenuItem onSelect={onEdit}>
            <KitIcon name="EditOutline" />
            {t("buttons.updatePrice")}
          </DropdownMenuItem>
        )}
      </DropdownMenuContent>
    </DropdownMenu>
  );
};

/**
 * Has to stay the default export: TicketMenu passes on the bare import() of this module.
 */
export default TicketMenuDropdown;
