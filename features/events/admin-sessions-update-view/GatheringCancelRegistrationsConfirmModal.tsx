import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { GatheringCancelRegistrationsConfirmModalFragment } from "./AdminSessionsUpdateView.generated";

interface GatheringCancelRegistrationsConfirmModalProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  onConfirm: () => unknown;
  dryRunResult: Pick<GatheringCancelRegistrationsConfirmModalFragment, "cancelledTicketsCount">;
}

/** People would lose their places. */
export const GatheringCancelRegistrationsConfirmModal = ({
  dryRunResult: { cancelledTicketsCount: count },
  ...dialog
}: GatheringCancelRegistrationsConfirmModalProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.GatheringCancelRegistrationsConfirmModal",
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
          i18nKey="gathering:components.GatheringCancelRegistrationsConfirmModal.body"
          count={count}
          components={{ 1: <strong /> }}
        />
      </Text>
    </AlertDialog>
  );
};
