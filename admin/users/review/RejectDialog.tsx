/*
 * Wraps the reject form in a dialog that names the person whose request is concerned. The caller
 * owns the state: a `request` opens the dialog and `undefined` closes it. The form's answer goes
 * straight to `onReject`, so closing after a successful rejection is up to the caller, by clearing
 * `request`.
 */
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Text } from "../../../ui/text/Text";
import { RejectForm } from "./RejectForm";
import type { Rejection } from "./rejectSchema";

interface RejectDialogProps<Type extends string> {
  /**
   * Doubles as the translation key, so each kind of request words its own title, texts and
   * reasons. Every reason needs an entry under `rejectReason` there.
   */
  component: "AdminBeneficiaryRejectModal" | "AdminUsersProofsRejectModal";
  reasons: readonly Type[];
  /** The request to reject; the dialog is open as long as there is one. */
  request: { id: string; user: { firstName: string; lastName: string } } | undefined;
  onReject: (rejection: Rejection<Type>) => unknown;
  /**
   * Called by the cancel button and by each open change that the dialog reports.
   */
  onCancel: () => void;
  loading: boolean;
}

/** Asks why a request is rejected; the employee reads the answer. */
export const RejectDialog = <Type extends string>({
  component,
  reasons,
  request,
  onReject,
  onCancel,
  loading,
}: RejectDialogProps<Type>) => {
  const { t } = useTranslation("adminUsers", { keyPrefix: `components.${component}` });
  const title = t("title");
  // The title also fills the description, which is hidden from view. The content depends on
  // `request`, since the name cannot be read without one, and the form is keyed by its id: moving
  // to another request starts with a blank form, not with the reason typed for the last one.
  return (
    <Dialog
      title={title}
      description={title}
      descriptionHidden
      opened={Boolean(request)}
      onOpenChange={onCancel}
    >
      {request && (
        <div className="flex flex-col gap-5">
          <Text>
            {t("content")}{" "}
            <strong>
              {request.user.firstName} {request.user.lastName}
            </strong>
            .
          </Text>
          <RejectForm
            key={request.id}
            id="reject"
            reasons={reasons.map((value) => ({ value, label: t(`rejectReason.${value}`) }))}
            texts={{
              label: t("selectLabel"),
              placeholder: t("selectPlaceholder"),
              note: t("selectInfo"),
              comment: t("commentPlaceholder"),
              required: t("form.required"),
              cancel: t("cancel"),
              submit: t("reject"),
            }}
            onReject={onReject}
            onCancel={onCancel}
            loading={loading}
          />
        </div>
      )}
    </Dialog>
  );
};
