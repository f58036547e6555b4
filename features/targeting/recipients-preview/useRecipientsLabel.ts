/*
 * Builds the text that says who is counted and whether that set is fixed: a count phrase is
 * translated first, then set into a second text about freezing unless the caller wants the phrase
 * alone.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import type { SubventionGranteeType } from "../../../core/graphql/types.generated";

interface Recipients {
  count: number;
  granteeTypes: readonly SubventionGranteeType[];
  frozen: boolean;
  frozenAt?: Date | null | undefined;
  exportFullUsers: boolean;
}

/** What is counted, and whether the list stays as it is now. */
export const useRecipientsLabel = ({
  count,
  granteeTypes,
  frozen,
  frozenAt,
  exportFullUsers,
}: Recipients): string => {
  const { t } = useTranslation("cohort", { keyPrefix: "components.cohortUserPreview.labels" });
  // An empty list, or USER beside another type, takes the wording with beneficiaries.
  const isUsersOnly = granteeTypes.length === 1 && granteeTypes[0] === "USER";
  const label = t(isUsersOnly ? "usersOnly" : "usersAndBeneficiaries", { count });
  // The date outranks both flags: with frozenAt set, the dated text is returned even when
  // exportFullUsers is true or frozen is false.
  if (frozenAt) return t("frozenTargetsAt", { label, date: formatDate(frozenAt, "L") });
  if (exportFullUsers) return label;
  return t(frozen ? "frozenTargets" : "unfrozenTargets", { label });
};
