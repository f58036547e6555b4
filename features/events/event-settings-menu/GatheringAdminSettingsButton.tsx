import { Link } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { Button } from "../../../ui/controls/Button";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";
import { isRegistrationWindowOpen } from "../event-records/isRegistrationWindowOpen";
import type { GatheringAdminSettingsButtonFragment } from "./EventSettingsMenu.generated";
import { GatheringCancelModal } from "./GatheringCancelModal";
import { GatheringMaxGuestModal } from "./GatheringMaxGuestModal";
import { GatheringMaxSessionsModal } from "./GatheringMaxSessionsModal";
import { useHighlightToggle } from "./useHighlightToggle";

interface GatheringAdminSettingsButtonProps {
  gathering: GatheringAdminSettingsButtonFragment;
  className?: string;
}

const updates = "/admin/gathering/update/$gatheringId";

/** All that can be done with an event that isn't over. */
export const GatheringAdminSettingsButton = ({
  gathering,
  className,
}: GatheringAdminSettingsButtonProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSettingsButton",
  });
  const now = useNow();
  const toggleHighlight = useHighlightToggle(gathering);
  const [dialog, setDialog] = useState<"cancel" | "guests" | "sessions">();
  const { id: gatheringId, status, isHighlighted, sessions, sessionsInfo } = gathering;
  if (status !== "UPCOMING" && status !== "IN_PROGRESS") return null;

  const hasPaidTickets = sessions.some((one) => one.isPaid && one.currentTicketCount > 0);
  const content = (icon: KitIconName, label: string) => (
    <>
      <KitIcon name={icon} className="shrink-0" />
      {label}
    </>
  );
  const link = (to: `${typeof updates}/${"access" | "informations" | "sessions/create"}`) => (
    <Link to={to} params={{ gatheringId }} />
  );
  const dialogProps = (name: typeof dialog) => ({
    gathering,
    open: dialog === name,
    onClose: () => setDialog(undefined),
  });

  return (
    <>
      <DropdownMenu>
        <DropdownMenuTrigger
          render={
            <Button
              variant="stroke"
              color="neutral"
              iconLeft="GearOutline"
              iconRight="ChevronDownOutline"
              className={className}
            >
              {t("label")}
            </Button>
          }
        />
        <DropdownMenuContent align="end" className="w-80">
          {!hasPaidTickets && (
            <>
              <DropdownMenuItem className="text-error" onSelect={() => setDialog("cancel")}>
                {content("CrossOutline", t("buttons.cancel"))}
              </DropdownMenuItem>
              <DropdownMenuSeparator />
            </>
          )}
          {isRegistrationWindowOpen(sessionsInfo, now) && (
            <DropdownMenuItem onSelect={() => void toggleHighlight()}>
              {content(
                "StarsOutline",
                t(isHighlighted ? "buttons.removeHighlight" : "buttons.addHighlight"),
              )}
            </DropdownMenuItem>
          )}
          <DropdownMenuItem render={link(`${updates}/informations`)}>
            {content("EditOutline", t("buttons.updateInformations"))}
          </DropdownMenuItem>
          <DropdownMenuItem onSelect={() => setDialog("guests")}>
            {content("TicketOutline", t("buttons.updateMaxCount"))}
          </DropdownMenuItem>
          <DropdownMenuItem onSelect={() => setDialog("sessions")}>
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
      <GatheringCancelModal {...dialogProps("cancel")} />
      <GatheringMaxGuestModal {...dialogProps("guests")} />
      <GatheringMaxSessionsModal {...dialogProps("sessions")} />
    </>
  );
};
