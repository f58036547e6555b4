/*
 * Supplies what is particular to proofs in a table of requests, and leaves the assembly of the
 * columns to `useRequestColumns`. The decisions arrive as functions that take a proof, and each
 * row binds its own proof to them.
 */
import { useTranslation } from "react-i18next";
import { AdminUsersProofTableChip } from "../review/AdminUsersProofTableChip";
import { useRequestColumns } from "../review/useRequestColumns";
import type { RowDecisions } from "../review/useRequestDecisions";
import { AdminUsersProofsTableActions } from "./AdminUsersProofsTableActions";
import type { AdminUserProofFragment } from "./ProofFilesReview.generated";
import { proofTypeText } from "./proofTypes";

export const useProofColumns = <Row extends AdminUserProofFragment>({
  progressOf,
  onApprove,
  onReject,
}: RowDecisions<Row>) => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminUsersProofsView.table" });
  return useRequestColumns<Row, "companyConfig" | "userName">({
    view: "AdminUsersProofsView",
    userId: "userName",
    subject: {
      id: "companyConfig",
      header: t("header.type"),
      // A known type is translated under `row.prooftypes`; other names appear unchanged.
      cell: ({ proofFileCompanyConfig }) =>
        proofTypeText(proofFileCompanyConfig.name, t, "row.prooftypes"),
    },
    // The test is strictly against null, so any other value, `undefined` included, counts as
    // replaced.
    status: ({ status, replacedAt }) => (
      <AdminUsersProofTableChip status={status} isReplaced={replacedAt !== null} />
    ),
    reviewer: { header: t("header.admin"), of: ({ reviewer }) => reviewer },
    filesOf: ({ files }) => files,
    // `progressOf` yields the `loading` and `disabled` flags that the actions require for this
    // proof.
    actions: (proof) => (
      <AdminUsersProofsTableActions
        status={proof.status}
        {...progressOf(proof)}
        onApprove={() => onApprove(proof)}
        onReject={() => onReject(proof)}
      />
    ),
  });
};
