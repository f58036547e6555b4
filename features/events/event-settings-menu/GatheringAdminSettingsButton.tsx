import { useState } from "react";
import { useNow } from "../../../core/timing/useNow";
import { lazyMenu } from "../../../ui/overlays/lazyMenu";
import { isRegistrationWindowOpen } from "../event-records/isRegistrationWindowOpen";
import { EventMenuTrigger, type EventMenuProps } from "./EventMenuTrigger";
import type { GatheringAdminSettingsButtonFragment } from "./EventSettingsMenu.generated";
import { GatheringCancelModal } from "./GatheringCancelModal";
import { GatheringMaxGuestModal } from "./GatheringMaxGuestModal";
import { GatheringMaxSessionsModal } from "./GatheringMaxSessionsModal";
import { useHighlightToggle } from "./useHighlightToggle";

interface GatheringAdminSettingsButtonProps {
  gathering: GatheringAdminSettingsButtonFragment;
  className?: string;
}

const EventMenu = lazyMenu<EventMenuProps>(EventMenuTrigger, () => import("./EventMenuDropdown"));

/** All that can be done with an event that isn't over. */
export const GatheringAdminSettingsButton = ({
  gathering,
  className,
}: GatheringAdminSettingsButtonProps) => {
  const now = useNow();
  const toggleHighlight = useHighlightToggle(gathering);
  const [dialog, setDialog] = useState<"cancel" | "guests" | "sessions">();
  const { status, sessionsInfo } = gathering;
  if (status !== "UPCOMING" && status !== "IN_PROGRESS") return null;

  const dialogProps = (name: typeof dialog) => ({
    gathering,
    open: dialog === name,
    onClose: () => setDialog(undefined),
  });
  return (
    <>
      <EventMenu
        gathering={gathering}
        isOpen={isRegistrationWindowOpen(sessionsInfo, now)}
        onCancel={() => setDialog("cancel")}
        onToggleHighlight={() => void toggleHighlight()}
        onLimitGuests={() => setDialog("guests")}
        onLimitSessions={() => setDialog("sessions")}
        className={className}
      />
      <GatheringCancelModal {...dialogProps("cancel")} />
      <GatheringMaxGuestModal {...dialogProps("guests")} />
      <GatheringMaxSessionsModal {...dialogProps("sessions")} />
    </>
  );
};
