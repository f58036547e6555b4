/*
 * Asks the server whom the unsaved selection would target, shows the count, and opens a panel to
 * change it person by person. The selection belongs to the caller, while filter, page, search and
 * sort come from useTargetsView; together they make the query variables. A press in the panel goes
 * up through onChange and comes back as a new value, which changes the variables and so asks
 * again.
 */
import { Suspense } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { readableCriteria } from "../user-segment-record/readableCriteria";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";
import { segmentPreviewReasonFilters } from "./segmentPreviewReasonFilters";
import { TargetCount } from "./TargetCount";
import { useTargetsView } from "./useTargetsView";
import { useUserSegmentTargetsPreviewQuery } from "./UserSegmentTargetsPreview.generated";

interface UserSegmentTargetsPreviewProps {
  value: UserSegmentSelectionValue;
  onChange: (value: UserSegmentSelectionValue) => void;
  className?: string;
}

/**
 * Loaded on its own, as a closed preview needs only the count. It must stay outside the component:
 * made during rendering, it would be a new component each time and lose its state.
 */
const TargetsPanel = patientLazy(() => import("./TargetsPanel"));
const pageSize = 10;

/** Tells before anything is saved whom a segment targets and why, and changes it person by person. */
export const UserSegmentTargetsPreview = ({
  value,
  onChange,
  className,
}: UserSegmentTargetsPreviewProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentTargetsPreview" });
  const company = useSelectedCompany();
  // The whole pair is kept because the panel needs both the state and its setter, just as the
  // query and the button here do.
  const view = useTargetsView(value);
  const [{ isOpen, filter, pageIndex, search, sort }, changeView] = view;
  const { selectionType, criteria, includedUserIds, excludedUserIds } = value;

  // The view counts pages from 0 and the server from 1, so index 2 asks for page 3. The reasons
  // are copied because the constant is read-only. Criteria, search and sort are left out when
  // there are none, so an emptied search field sends no search at all.
  const { data, previousData, loading, error, refetch } = useUserSegmentTargetsPreviewQuery({
    variables: {
      companyId: company.id,
      selectionType,
      includedUserIds,
      excludedUserIds,
      limit: pageSize,
      page: pageIndex + 1,
      reasons: [...segmentPreviewReasonFilters[filter].reasons],
      ...(criteria && { criteria: { ...readableCriteria(criteria) } }),
      ...(search && { search }),
      ...(sort && { sort: { field: sort.id, order: sort.direction } }),
    },
    fetchPolicy: "network-only",
  });
  // The last answer stays while the next one is on its way.
  const preview = (data ?? previousData)?.company?.userSegmentPreview;
  // The sum of those included by hand and those matched, so 3 and 12 make 15. totalCount is not
  // used for this, as it serves the paging of the filtered list. Before the first answer the sum
  // is 0; after an error the count is passed as undefined, even if an older answer is still there.
  const count = (preview?.includedCount ?? 0) + (preview?.matchedCount ?? 0);

  // An error shows in one place: here while the panel is closed, and in the panel's table once it
  // is open. The count stands outside Suspense, so it remains while the panel's code loads.
  return (
    <section className={cn("flex flex-col gap-4", className)}>
      <TargetCount count={error ? undefined : count}>
        <Button
          variant="stroke"
          aria-expanded={isOpen}
          iconRight={isOpen ? "ChevronUpOutline" : "ChevronDownOutline"}
          onClick={() => changeView({ isOpen: !isOpen })}
        >
          {t("refine")}
        </Button>
      </TargetCount>
      {error && !isOpen && <QueryError size="small" onRetry={refetch} />}
      {isOpen && (
        <Suspense fallback={<Loader size="medium" className="mx-auto my-8" />}>
          <TargetsPanel
            view={view}
            value={value}
            onChange={onChange}
            rows={preview?.edges ?? []}
            totalCount={preview?.totalCount ?? 0}
            pageSize={pageSize}
            loading={loading}
            error={error}
            onRetry={refetch}
          />
        </Suspense>
      )}
    </section>
  );
};
