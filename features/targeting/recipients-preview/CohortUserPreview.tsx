import { useState, type ReactNode } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { showApiError } from "../../../core/errors/showApiError";
import type { SubventionGranteeType, UsersArgsFilter } from "../../../core/graphql/types.generated";
import { useDelayed } from "../../../ui/lists/useDelayed";
import { cohortToUsersFilter } from "../audience/cohortToUsersFilter";
import type { CohortUserValue } from "../audience/cohortUserValue";
import { cohortTypeLabel } from "./analyticsLabels";
import type { CohortExportFeature } from "./cohortExportFeature";
import { exportCohort } from "./exportCohort";
import { RecipientsBox } from "./RecipientsBox";
import { useCohortUserPreviewQuery } from "./RecipientsPreview.generated";

interface Recipients {
  totalCount: number;
  userCount: number;
  childrenCount: number;
  partnerCount: number;
  onDownload: () => Promise<void>;
  loading: boolean;
}

interface CohortUserPreviewProps {
  value: CohortUserValue | null | undefined;
  /** Beneath the audience, which replaces what it says itself. */
  additionalFilters?: UsersArgsFilter;
  granteeTypes?: readonly SubventionGranteeType[];
  frozen?: boolean;
  frozenAt?: Date | null;
  exportFullUsers?: boolean;
  companyId?: string;
  /** A kind of user import. */
  importType?: string;
  cohortExportFeature?: CohortExportFeature;
  /** Said beneath once it is known that nobody is reached. */
  whenEmpty?: ReactNode;
  className?: string;
  /** Draws the counts in its own way. */
  children?: (recipients: Recipients) => ReactNode;
}

const usersOnly: SubventionGranteeType[] = ["USER"];

/** How many people an audience reaches right now, and who they are as a file. */
export const CohortUserPreview = ({
  value,
  additionalFilters,
  granteeTypes = usersOnly,
  frozen = false,
  frozenAt,
  exportFullUsers = false,
  companyId,
  importType,
  cohortExportFeature,
  whenEmpty,
  className,
  children,
}: CohortUserPreviewProps) => {
  const { track } = useTracking();
  const [isExporting, setIsExporting] = useState(false);
  const { data, previousData, error, loading, refetch } = useCohortUserPreviewQuery({
    fetchPolicy: "network-only",
    variables: { filter: { ...additionalFilters, ...cohortToUsersFilter(value) } },
  });
  // The last count stays while a quick answer is on its way: it would only flicker.
  const isSlow = useDelayed(loading, 300);
  const counts = error ? undefined : (data ?? previousData)?.cohortUserPreviewCount;
  const { userCount = 0, partnerCount = 0, childrenCount = 0 } = counts ?? {};
  const countOf = { USER: userCount, PARTNER: partnerCount, CHILD: childrenCount };
  const totalCount = granteeTypes.reduce((sum, type) => sum + countOf[type], 0);

  const onDownload = async () => {
    if (!totalCount || isExporting) return;
    track("a_cohort-export_click", {
      cohort_type: cohortTypeLabel(value?.mode ?? "ALL"),
      feature: cohortExportFeature,
    });
    setIsExporting(true);
    try {
      await exportCohort({ value, granteeTypes, exportFullUsers, companyId, importType });
    } catch (failure) {
      showApiError(failure);
    }
    setIsExporting(false);
  };

  if (children)
    return children({ totalCount, userCount, childrenCount, partnerCount, onDownload, loading });
  return (
    <>
      <RecipientsBox
        totalCount={totalCount}
        granteeTypes={granteeTypes}
        frozen={frozen}
        frozenAt={frozenAt}
        exportFullUsers={exportFullUsers}
        isLoading={loading && (isSlow || !counts)}
        isExporting={isExporting}
        onDownload={onDownload}
        // A second failure shows here as the first did.
        onRetry={error && !loading ? () => refetch().catch(() => {}) : undefined}
        className={className}
      />
      {counts && !totalCount && whenEmpty}
    </>
  );
};
