/*
 * Tells the person where a proof stands, in a coloured alert whose look and text follow from its
 * status.
 */
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";

/**
 * Indexed by status below, so a new status needs an entry here.
 */
const looks = {
  CREATED: { color: "neutral" },
  PENDING: { color: "neutral" },
  APPROVED: { color: "success" },
  REJECTED: { color: "danger", icon: "CrossCircleOutline" },
} as const;

interface ProofAlertProps {
  status: ProofFileStatus;
  /**
   * Empty if there is no reason to show.
   */
  rejectReason: string;
  replacedAt: Date | null;
}

/** What the review of a proof has come to, and what follows from it. */
export const ProofAlert = ({ status, rejectReason, replacedAt }: ProofAlertProps) => {
  // Replacement changes the text of an approved proof but not its look, which is still taken by
  // `status` and stays "success". For the other statuses `replacedAt` doesn't choose the text.
  const name = status === "APPROVED" && replacedAt ? "replaced" : status;
  return (
    <Alert {...looks[status]}>
      <Translation
        i18nKey={`account:components.ProofAlert.${name}`}
        values={{ rejectReason, date: replacedAt }}
      />
    </Alert>
  );
};
