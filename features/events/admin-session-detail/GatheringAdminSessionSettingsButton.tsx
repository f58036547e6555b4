import { Link } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { GatheringStatus } from "../../../core/graphql/types.generated";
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
import type { GatheringAdminSessionSettingsButtonSessionFragment } from "./AdminSessionDetail.generated";
import { GatheringSessionCancelModal } from "./GatheringSessionCancelModal";
import { GatheringSessionRegistrationStopModal } from "./GatheringSessionRegistrationStopModal";
import { sessionActions } from "./sessionActions";
import { useSessionDeletion } from "./useSessionDeletion";

interface GatheringAdminSessionSettingsButtonProps {
  gatheringId: string;
  gatheringStatus: GatheringStatus;
  session: GatheringAdminSessionSettingsButtonSessionFragment;
  activeSessionCount: number;
}

const form = "/admin/gathering/update/$gatheringId/sessions/$sessionId";

/** All that can be done with a session at the moment. */
export const GatheringAdminSessionSettingsButton = ({
  gatheringId,
  gatheringStatus: status,
  session,
  activeSessionCount,
}: GatheringAdminSessionSettingsButtonProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSessionSettingsButton",
  });
  const [dialog, setDialog] = useState<"cancel" | "stop">();
  const deleteSession = useSessionDeletion(gatheringId);
  const can = sessionActions(session, { status, activeSessionCount, now: useNow() });

  const params = { gatheringId, sessionId: session.id };
  const modal = (name: typeof dialog) => ({
    session,
    gatheringId,
    open: dialog === name,
    onClose: () => setDialog(undefined),
  });
  const content = (icon: KitIconName, name: keyof typeof can) => (
    <>
      <KitIcon name={icon} className="shrink-0" />
      {t(`buttons.${name}`)}
    </>
  );
  const hasDanger = can.stop || can.cancel || can.delete;
  const hasOthers = can.update || can.duplicate || can.addPrice;

  return (
    <>
      {(hasDanger || hasOthers) && (
        <DropdownMenu>
          <DropdownMenuTrigger
            render={
              <Button
                variant="stroke"
                color="neutral"
                size="small"
                aria-label={t("label")}
                iconLeft="GearOutline"
                iconRight="ChevronDownOutline"
              />
            }
          />
          <DropdownMenuContent align="end" className="w-64">
            {can.stop && (
              <DropdownMenuItem className="text-error" onSelect={() => setDialog("stop")}>
                {content("ForbiddenOutline", "stop")}
              </DropdownMenuItem>
            )}
            {can.cancel && (
              <DropdownMenuItem className="text-error" onSelect={() => setDialog("cancel")}>
                {content("CrossOutline", "cancel")}
              </DropdownMenuItem>
            )}
            {can.delete && (
              <DropdownMenuItem className="text-error" onSelect={() => void deleteSession(session)}>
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
              <DropdownMenuItem
                render={<Link to={form} params={params} search={{ addPrice: true }} />}
              >
                {content("PlusOutline", "addPrice")}
              </DropdownMenuItem>
            )}
          </DropdownMenuContent>
        </DropdownMenu>
      )}
      <GatheringSessionCancelModal {...modal("cancel")} />
      <GatheringSessionRegistrationStopModal {...modal("stop")} />
    </>
  );
};
