/*
 * Turns the status of a proof or a beneficiary into a coloured tag with a translated name.
 */
import { useTranslation } from "react-i18next";
import type { BeneficiaryStatus, ProofFileStatus } from "../../../core/graphql/types.generated";
import { Tag } from "../../../ui/controls/Tag";

/**
 * APPROVED and ACCEPTED share one look, so both kinds of request read alike. A status added to
 * either generated type needs an entry here, since the lookup below covers them all.
 */
const looks = {
  CREATED: { name: "created", color: "neutral" },
  PENDING: { name: "pending", color: "warning" },
  APPROVED: { name: "approved", color: "success" },
  ACCEPTED: { name: "approved", color: "success" },
  REJECTED: { name: "rejected", color: "danger" },
} as const;

interface AdminUsersProofTableChipProps {
  status: BeneficiaryStatus | ProofFileStatus;
  /** A more recent paper counts in place of this one. */
  isReplaced?: boolean;
}

export const AdminUsersProofTableChip = ({
  status,
  isReplaced = false,
}: AdminUsersProofTableChipProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminUsersProofTableChip",
  });
  // `isReplaced` matters for APPROVED alone: a rejected proof keeps its own tag even when it is
  // set.
  const { name, color } = looks[status];
  return status === "APPROVED" && isReplaced ? (
    <Tag color="neutral">{t("replaced")}</Tag>
  ) : (
    <Tag color={color}>{t(name)}</Tag>
  );
};
