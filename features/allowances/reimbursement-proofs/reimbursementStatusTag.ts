/*
 * Turns the status of a request into the colour and translated label of its tag, both chosen by
 * who looks: a row per status holds the two colours, and its text name is looked up under adminTag
 * or userTag.
 */
import type { TFunction } from "i18next";
import type { SubventionReimbursementRequestStatus } from "../../../core/graphql/types.generated";
import type { TagColor } from "../../../ui/controls/Tag";

type Status = SubventionReimbursementRequestStatus;

/** Name of the text, colour for the employee, colour for administrators. */
const looks: Partial<Record<Status, [text: string, user: TagColor, admin: TagColor]>> = {
  WAITING_FOR_APPROVAL: ["WaitingForApproval", "black", "warning"],
  CANCELLED: ["Cancelled", "black", "black"],
  REJECTED: ["Rejected", "danger", "danger"],
  APPROVED: ["Approved", "warning", "success"],
  PAY_OUT_CREATED: ["PayOutCreated", "primary", "success"],
  PAY_OUT_FAILED: ["PayOutFailed", "danger", "success"],
  PAY_OUT_SUCCEEDED: ["PayOutSucceeded", "success", "success"],
};

/** Where a request stands, for the employee or in the administrators' words. */
export const reimbursementStatusTag = (
  t: TFunction,
  status: Status | null | undefined,
  isAdmin: boolean,
): { color: TagColor; label: string } => {
  // Null, undefined and a status without a row all end in the error label below, so a status the
  // server adds later still gets a tag.
  const look = status && looks[status];
  if (!look) return { color: "danger", label: t("translation:ReimbursementListItem.error") };
  // PAY_OUT_CREATED is "primary" with userTag.PayOutCreated for the employee, "success" with
  // adminTag.PayOutCreated for administrators.
  const [text, user, admin] = look;
  return {
    color: isAdmin ? admin : user,
    label: t(`translation:ReimbursementListItem.${isAdmin ? "adminTag" : "userTag"}.${text}`),
  };
};
