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
import { EventMenuTrigger, type EventMenuProps } from "./EventMenuTrigger";

const updates = "/admin/gathering/update/$gatheringId";

const EventMenuDropdown = ({
  gathering: { id: gatheringId, isHighlighted, sessions },
  isOpen,
  onCancel,
  onToggleHighlight,
  onLimitGuests,
  onLimitSessions,
  className,
}: EventMenuProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSettingsButton",
  });
  // Their money must go back first; free places of the same sessions don't stand in the way.
  const hasPaidTickets = sessions.some((one) => one.currentPaidTicketCount > 0);
  const content = (icon: KitIconName, label: string) => (
    <>
      <KitIcon name={icon} className="shrink-0" />
      {label}
    </>
  );
  const link = (to: `${typeof updates}/${"access" | "informations" | "sessions/create"}`) => (
    <Link to={to} params={{ gatheringId }} />
  );

  return (
    <DropdownMenu defaultOpen>
      <DropdownMenuTrigger render={<EventMenuTrigger className={className} />} />
      <DropdownMenuContent align="end" className="w-80">
        {!hasPaidTickets && (
          <>
            <DropdownMenuItem className="text-error" onSelect={onCancel}>
              {content("CrossOutline", t("buttons.cancel"))}
            </DropdownMenuItem>
            <DropdownMenuSeparator />
          </>
        )}
        {isOpen && (
          <DropdownMenuItem onSelect={onToggleHighlight}>
            {content(
              "StarsOutline",
              t(isHighlighted ? "buttons.removeHighlight" : "buttons.addHighlight"),
            )}
          </DropdownMenuItem>
        )}
        <DropdownMenuItem render={link(`${updates}/informations`)}>
          {content("EditOutline", t("buttons.updateInformations"))}
        </DropdownMenuItem>
        <DropdownMenuItem onSelect={onLimitGuests}>
          {content("TicketOutline", t("buttons.updateMaxCount"))}
        </DropdownMenuItem>
        <DropdownMenuItem onSelect={onLimitSessions}>
          {content("TicketOutline", t("buttons.maxSessionPerUserCount"))}
        </DropdownMenuItem>
        <DropdownMenuItem render={link(`${updates}/access`)}>
          {content("UsersOutline", t("buttons.updateAccess"))}
        </DropdownMenuItem>
        <DropdownMenuItem render={link(`${updates}/sessions/create`)}>
          {content("PlusOutline", t("buttons.create"))}
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
};

export default EventMenuDropdown;
