import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { KitIcon } from "../../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";

export interface TicketActions {
  onEdit?: (() => void) | undefined;
  onDuplicate?: (() => void) | undefined;
  onRemove?: (() => void) | undefined;
}

/** What can be done with a ticket; nothing when that is nothing. */
export const TicketMenu = ({
  name,
  onEdit,
  onDuplicate,
  onRemove,
}: TicketActions & { name: string }) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringSessionsFormCard" });
  if (!onEdit && !onDuplicate && !onRemove) return null;
  return (
    <DropdownMenu>
      <DropdownMenuTrigger
        render={<IconButton icon="GearOutline" size="small" label={t("priceActions", { name })} />}
      />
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
