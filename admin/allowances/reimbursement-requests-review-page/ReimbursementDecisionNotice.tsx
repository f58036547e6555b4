/*
 * Tells the outcome of a reimbursement request in a coloured alert. The status is looked up in the
 * shared status groups, which picks the colour, the icon and the texts; a status outside the
 * approved and rejected groups shows nothing.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import type { SubventionReimbursementRequestStatus } from "../../../core/graphql/types.generated";
import { Alert } from "../../../ui/feedback/Alert";
import { reimbursementStatusGroups } from "./reimbursementStatusGroups";

interface ReimbursementDecisionNoticeProps {
  status: SubventionReimbursementRequestStatus;
  /**
   * Null leaves the date out, and the title stands alone.
   */
  processedAt: Date | null;
  comment: string | null;
}

const { VALIDATED, REJECTED } = reimbursementStatusGroups;

/**
 * `title` and `comment` are translation keys below CompanyReimbursementDetail, not texts to show.
 * The comment's key differs because a refusal introduces it as a cause.
 */
const looks = {
  validated: {
    color: "success",
    icon: "CheckCircleOutline",
    title: "Approved",
    comment: "comment",
  },
  rejected: {
    color: "danger",
    icon: "CrossCircleOutline",
    title: "Rejected",
    comment: "RejectedCause",
  },
} as const;

/**
 * Approval is looked up first, and undefined means that there is no decision to tell of. Callers
 * can therefore render the notice for any status without checking it themselves.
 */
const lookOf = (status: SubventionReimbursementRequestStatus) => {
  if (VALIDATED.some((one) => one === status)) return looks.validated;
  return REJECTED.some((one) => one === status) ? looks.rejected : undefined;
};

/** What was decided, when, and what was said with it. */
export const ReimbursementDecisionNotice = ({
  status,
  processedAt,
  comment,
}: ReimbursementDecisionNoticeProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanyReimbursementDetail" });
  const look = lookOf(status);
  if (!look) return null;
  return (
    <Alert role="status" color={look.color} icon={look.icon}>
      <strong>
        {t(look.title)}
        {processedAt && ` ${t("on")} ${formatDate(processedAt, "ll")}`}
      </strong>
      {comment && (
        <p className="whitespace-pre-line">
          {t(look.comment)} {comment}
        </p>
      )}
    </Alert>
  );
};
