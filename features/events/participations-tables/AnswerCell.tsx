import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { GatheringPendingPaymentRegistrationChip } from "../pending-payment-chip/GatheringPendingPaymentRegistrationChip";
import type { GatheringAdminParticipationsTableEntryFragment } from "./ParticipationsTables.generated";

/** Whether somebody takes part, and what is to be known about it. */
export const AnswerCell = ({
  entry: { hasPendingPayment, pendingPaymentStart, registrationStatus, node },
}: {
  entry: GatheringAdminParticipationsTableEntryFragment;
}) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.adminParticipationsTable.table.body",
  });
  if (hasPendingPayment)
    return (
      <GatheringPendingPaymentRegistrationChip
        isAdminView
        chipProps={{ label: t("hasPendingPayment") }}
        pendingPaymentStart={pendingPaymentStart}
      />
    );
  if (registrationStatus === "INVITED") return "-";
  const isOutside = registrationStatus === "REGISTERED_NOT_TARGETED";
  if (!isOutside && !node.companyMembership?.deactivatedAt)
    return (
      <Tag color="success" iconLeft="CheckOutline">
        {t("participate")}
      </Tag>
    );
  return (
    <Tooltip placement="bottom" label={t(isOutside ? "notTargeted" : "deactivated")}>
      <Tag color={isOutside ? "warning" : "neutral"} iconLeft="WarningTriangleOutline">
        {t("participate")}
      </Tag>
    </Tooltip>
  );
};
