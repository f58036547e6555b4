import { useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { useAppdragExportTransactionsMutation } from "./DashboardExportRequests.generated";

/** What the company did on the former platform can be asked for too. */
export const MigratedDataCard = ({ email }: { email: string }) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardExportTab",
  });
  const [isOpen, setIsOpen] = useState(false);
  const [request] = useAppdragExportTransactionsMutation();
  return (
    <Card className="flex max-w-3xl flex-wrap items-center justify-between gap-4 shadow-sm">
      <Text type="heading-4" as="h3">
        {t("migrated.card.title")}
      </Text>
      <Button variant="stroke" color="neutral" onClick={() => setIsOpen(true)}>
        {t("migrated.card.button.label")}
      </Button>
      <AlertDialog
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={t("migrated.modal.title")}
        cancelText={t("confirmBeforeLeaveModal.submit.cancel")}
        confirmText={t("confirmBeforeLeaveModal.submit.confirm")}
        onConfirm={async () => {
          await request();
          toast.success(t("migrated.toast.success"));
        }}
        description={
          <>
            {t("migrated.modal.content")}{" "}
            <strong className="wrap-anywhere text-primary-dark">{email}</strong>
          </>
        }
      />
    </Card>
  );
};
