import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { links } from "../../../core/settings/links";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Translation } from "../../../ui/text/Translation";

export interface RemovalDialogProps<Payload> {
  payload: Payload;
  opened: boolean;
  onSuccess: () => unknown;
  onCancel: () => void;
}

interface Removal {
  user: string;
  remove: () => Promise<unknown>;
  texts: "invitation" | "participations";
  /** How many participations go. */
  count: number;
  /** Paid tickets are refunded on the payment provider's own site. */
  isPaid?: boolean;
  onSuccess: () => unknown;
  readHeld: () => Promise<unknown>;
}

/** Sends a removal and tells how it went; false keeps its dialog open. */
export const useRemoval = () => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminParticipationsTableActionsModal.modal",
  });
  return async ({ user, remove, texts, count, isPaid = false, onSuccess, readHeld }: Removal) => {
    try {
      await remove();
    } catch {
      toast.error(t(`${texts}.error`));
      // Only the answer may have been lost: who tries again sees what is held now.
      await readHeld().then(onSuccess, () => undefined);
      return false;
    }
    await onSuccess();
    const paymentDashboardUrl = links.APP_PAYMENT_DASHBOARD_URL;
    toast.success(
      <Translation
        i18nKey={`gathering:components.gatheringAdminParticipationsTableActionsModal.modal.${texts}.${isPaid ? "paidSuccess" : "success"}`}
        count={count}
        values={{ user }}
        components={{
          1: <strong />,
          ...(paymentDashboardUrl && {
            2: <OutsideLink href={paymentDashboardUrl} title="Tuto stripe" />,
          }),
        }}
      />,
    );
    return true;
  };
};
