/*
 * Lets the administrator pick a list, confirm the choice in a dialog and then sends the request
 * for it. The picked kind is the thread through all of this: it selects the menu text, the
 * dialog's texts and the path of the request. The outcome is told in a toast.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { restRequest } from "../../../core/rest/rest";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";

/**
 * The names for one kind differ by place, so they are kept together: PROOFS requests
 * "beneficiaries-proofs" but finds its texts under "beneficiariesProofs". The const assertion
 * keeps them as literal types, which the translation keys are built from.
 */
const kinds = {
  MEMBERS: { path: "users", option: "usersList", texts: "users" },
  BENEFICIARIES: {
    path: "beneficiaries",
    option: "beneficiariesList",
    texts: "beneficiaries",
  },
  PROOFS: {
    path: "beneficiaries-proofs",
    option: "beneficiariesProofs",
    texts: "beneficiariesProofs",
  },
} as const;

/**
 * Taken from the table above, so a new entry there is a new kind at once.
 */
type UsersExportKind = keyof typeof kinds;

/** Has lists of the company's people mailed to the administrator. */
export const UsersExportMenu = () => {
  const { t } = useTranslation();
  const company = useSelectedCompany();
  // The first value is merely a start, as choosing an entry sets the kind before the dialog opens.
  // It is kept when the dialog closes, so the texts don't change on the way out.
  const [kind, setKind] = useState<UsersExportKind>("MEMBERS");
  const [isOpen, setIsOpen] = useState(false);
  const offered: UsersExportKind[] = company.featureConfig.beneficiary?.isEnabled
    ? ["MEMBERS", "BENEFICIARIES", "PROOFS"]
    : ["MEMBERS"];

  // Both failures share the title and differ in the sentence below it.
  const tellFailure = (reason: "alreadyExists" | "content") =>
    toast.error(
      <>
        <Text semibold>{t("dashboard.export.toast.error.title")}</Text>
        {t(`dashboard.export.toast.error.${reason}`)}
      </>,
    );
  // Success is told only after the request has resolved. An export that already exists gets its
  // own message, and whatever else goes wrong gets the general one.
  const ask = async () => {
    try {
      await restRequest(`/export/async/companies/${company.id}/${kinds[kind].path}`);
      toast.success(t("dashboard.export.toast.success"));
    } catch (error) {
      matchApiError(error, {
        "export/already-exists": () => tellFailure("alreadyExists"),
        default: () => tellFailure("content"),
      });
    }
  };

  return (
    <>
      <ActionsMenu
        trigger={
          <Button variant="stroke" color="neutral" iconRight="ChevronDownOutline">
            {t("users.usersListSearchBar.exportButton")}
          </Button>
        }
        items={offered.map((one) => ({
          label: t(`users.usersListSearchBar.exportOptions.${kinds[one].option}`),
          onSelect: () => {
            // React applies both updates in one render, so the dialog opens with the texts of the
            // kind just chosen.
            setKind(one);
            setIsOpen(true);
          },
        }))}
      />
      <AlertDialog
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={t(`users.adminExportModal.${kinds[kind].texts}.title`)}
        confirmText={t("common:forms.confirmBeforeLeaveModal.submit.confirm")}
        cancelText={t("common:forms.confirmBeforeLeaveModal.submit.cancel")}
        onConfirm={ask}
        className="md:max-w-lg"
      >
        <Text className="text-error">{t(`users.adminExportModal.${kinds[kind].texts}.alert`)}</Text>
      </AlertDialog>
    </>
  );
};
