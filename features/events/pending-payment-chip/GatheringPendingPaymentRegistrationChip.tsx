/*
 * Shows a warning tag for places that wait for a payment, with a tooltip that tells until when. If
 * a press may lead to the payment, it asks the server for a checkout address and opens it. Both a
 * return to the app and a failure make the queries on screen load again, since the state of the
 * payment may have changed meanwhile.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { backInApp } from "../../../core/platform/backInApp";
import { Tag } from "../../../ui/controls/Tag";
import { Tooltip } from "../../../ui/controls/Tooltip";
import type { KitIconName } from "../../../ui/icons/KitIcon";
import { useGatheringPendingPaymentRedirectMutation } from "./PendingPaymentChip.generated";
import { useOpenPayment } from "./useOpenPayment";

/**
 * One hour in milliseconds: a wait that began at 14:00 is shown as ending at 15:00.
 */
const paymentTime = 60 * 60 * 1000;

interface GatheringPendingPaymentRegistrationChipProps {
  chipProps: { label: string; iconLeft?: KitIconName; className?: string };
  /** When the wait for the payment began. */
  pendingPaymentStart?: Date | null | undefined;
  /** An administrator reads of somebody else's payment. */
  isAdminView?: boolean;
  /** A press leads to the payment. */
  redirectToCheckout?: boolean;
  /**
   * Without it a press does nothing, even with redirectToCheckout.
   */
  sessionRegistrationId?: string | undefined;
}

/** Places that are kept until they are paid, and until when. */
export const GatheringPendingPaymentRegistrationChip = ({
  chipProps: { label, ...look },
  pendingPaymentStart,
  isAdminView = false,
  redirectToCheckout = false,
  sessionRegistrationId,
}: GatheringPendingPaymentRegistrationChipProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringPendingPaymentRegistrationChip",
  });
  const client = useApolloClient();
  const attempt = useAttempt();
  const openPayment = useOpenPayment();
  const [checkOut, { loading }] = useGatheringPendingPaymentRedirectMutation();
  // Without a start there is no date either, and the explanation is translated with an empty one.
  const date = pendingPaymentStart && new Date(pendingPaymentStart.getTime() + paymentTime);
  const explanation = t(isAdminView ? "pendingPaymentAdmin" : "pendingPayment", { date });

  // The time to pay may have passed, or the places were paid elsewhere.
  const refresh = () =>
    refetchShown(client, ["GatheringEventIdView", "GatheringCartView", "GatheringDashboardView"]);

  const pay = async () => {
    // A second press while the checkout is being asked for must not start another one.
    if (loading || !sessionRegistrationId) return;
    try {
      const { data } = await checkOut({ variables: { sessionRegistrationId } });
      // Throws if the answer holds no usable address, so that case ends in the catch below just
      // like a refused checkout.
      openPayment(data?.gatheringSessionRegistrationCheckout?.checkoutSessionUrl);
      if (await backInApp()) refresh();
    } catch (error) {
      // Gives back a function instead of showing the message, so that only the handler that
      // matchApiError picks shows one. Called directly, all three messages would appear while the
      // object is built.
      const tell = (reason: "alreadyPaid" | "default" | "expired") => () =>
        toast.error(t(`apiErrors.${reason}`));
      matchApiError(error, {
        "gathering-session-registration/already-paid": tell("alreadyPaid"),
        "gathering-session-registration/expired": tell("expired"),
        default: tell("default"),
      });
      refresh();
    }
  };

  return (
    <Tooltip
      placement="top"
      labelDangerouslySetInnerHTML={explanation.replaceAll("bold>", "strong>")}
      className="flex max-w-full"
    >
      <Tag
        variant="plain"
        color="warning"
        iconRight="WarningTriangleOutline"
        {...look}
        {...(redirectToCheckout && { onClick: () => void attempt(pay) })}
      >
        {label}
      </Tag>
    </Tooltip>
  );
};
