import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { GatheringUntargetUsersConfirmModalFragment } from "../admin-event-service/AdminEventService.generated";

interface GatheringUntargetUsersConfirmModalProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  onConfirm: () => unknown;
  dryRunResult: Pick<GatheringUntargetUsersConfirmModalFragment, "removedUsersCount">;
}

/** Participants would no longer be invited. */
export const GatheringUntargetUsersConfirmModal = ({
  dryRunResult: { removedUsersCount: count },
  ...dialog
}: GatheringUntargetUsersConfirmModalProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUntargetUsersConfirmModal",
  });
  return (
    <AlertDialog
      {...dialog}
      title={t("title")}
      description={t("description", { count })}
      descriptionHidden
      cancelText={t("button.cancel")}
      confirmText={t("button.confirm")}
    >
      <Text as="div">
        <Translation
          i18nKey="gathering:components.gatheringUntargetUsersConfirmModal.body"
          count={count}
          components={{ 1: <strong /> }}
        />
      </Text>
    </AlertDialog>
  );
};
