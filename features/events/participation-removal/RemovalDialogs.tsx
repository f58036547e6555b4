import { useState } from "react";
import { InvitationRemovalDialog } from "./InvitationRemovalDialog";
import type { RemovalDialogsProps } from "./GatheringAdminParticipationsTableActionsModal";
import { ParticipationsRemovalDialog } from "./ParticipationsRemovalDialog";
import { TicketRemovalDialog } from "./TicketRemovalDialog";

const RemovalDialogs = ({ action, opened, onSuccess, onCancel }: RemovalDialogsProps) => {
  // The last one stays drawn while its dialog closes; each opening begins anew.
  const [shown, setShown] = useState({ asked: action, action, opening: 0 });
  if (action !== shown.asked)
    setShown({
      asked: action,
      action: action ?? shown.action,
      opening: action ? shown.opening + 1 : shown.opening,
    });
  if (!shown.action) return null;

  const dialog = { opened, onSuccess, onCancel };
  switch (shown.action.action) {
    case "REMOVE_INVITATION":
      return (
        <InvitationRemovalDialog key={shown.opening} {...dialog} payload={shown.action.payload} />
      );
    case "REMOVE_PARTICIPATIONS":
      return (
        <ParticipationsRemovalDialog
          key={shown.opening}
          {...dialog}
          payload={shown.action.payload}
        />
      );
    default:
      return <TicketRemovalDialog key={shown.opening} {...dialog} payload={shown.action.payload} />;
  }
};

export default RemovalDialogs;
