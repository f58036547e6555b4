import { useTranslation } from "react-i18next";
import { RouteLeaveModalWarning } from "../../../ui/navigation/RouteLeaveModalWarning";
import { Translation } from "../../../ui/text/Translation";

interface LeaveModalProps {
  shouldPrompt: boolean;
}

const leaveModal =
  (name: "adminEventCreateBeforeRouteLeaveModal" | "adminEventUpdateBeforeRouteLeaveModal") =>
  ({ shouldPrompt }: LeaveModalProps) => {
    const { t } = useTranslation("gathering", { keyPrefix: `components.${name}` });
    return (
      <RouteLeaveModalWarning
        shouldPrompt={shouldPrompt}
        title={t("title")}
        description={t("description")}
        content={
          <Translation
            i18nKey={`gathering:components.${name}.content`}
            components={{ 1: <strong /> }}
          />
        }
        cancelText={t("buttons.cancel")}
        confirmText={t("buttons.leave")}
      />
    );
  };

/** Asks before an event, or a part of it, that isn't stored yet is left. */
export const AdminEventCreateBeforeRouteLeaveModal = leaveModal(
  "adminEventCreateBeforeRouteLeaveModal",
);

/** Asks before unsaved changes of a stored event are left. */
export const AdminEventUpdateBeforeRouteLeaveModal = leaveModal(
  "adminEventUpdateBeforeRouteLeaveModal",
);
