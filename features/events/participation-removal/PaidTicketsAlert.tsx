import { links } from "../../../core/settings/links";
import { Alert } from "../../../ui/feedback/Alert";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Translation } from "../../../ui/text/Translation";

/** Paid tickets aren't refunded by their removal. */
export const PaidTicketsAlert = ({ count }: { count: number }) => {
  const refundTutorialUrl = links.APP_HELP_REFUND_URL;
  return (
    <Alert color="warning">
      <Translation
        i18nKey="gathering:components.gatheringAdminParticipationsTableActionsModal.modal.participations.alertPaid"
        count={count}
        components={{
          1: <strong />,
          ...(refundTutorialUrl && {
            2: (
              <OutsideLink
                href={refundTutorialUrl}
                title="Tuto stripe"
                className="font-semibold underline underline-offset-2"
              />
            ),
          }),
        }}
      />
    </Alert>
  );
};
