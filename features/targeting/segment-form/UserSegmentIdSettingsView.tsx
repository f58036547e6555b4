import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useUserSegmentBuilderCompanyCriteriasQuery } from "../segment-builder/UserSegmentBuilder.generated";
import { toSegmentValues } from "./segmentFormSchema";
import { SegmentSettingsForm } from "./SegmentSettingsForm";
import { useUserSegmentIdSettingsViewQuery } from "./UserSegmentIdSettingsView.generated";

/** The form of a segment that exists: only once it is known, or saving would overwrite it. */
export const UserSegmentIdSettingsView = ({ segmentId }: { segmentId: string }) => {
  const company = useSelectedCompany();
  const { data, previousData, loading, error, refetch } = useUserSegmentIdSettingsViewQuery({
    variables: { companyId: company.id, userSegmentId: segmentId },
    // An older copy would undo on saving what somebody else has changed since.
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  // Asked for at the same time, for the form to come.
  useUserSegmentBuilderCompanyCriteriasQuery({ variables: { companyId: company.id } });
  const segment = (data ?? previousData)?.company?.userSegment;
  if (segment)
    return <SegmentSettingsForm segmentId={segmentId} saved={toSegmentValues(segment)} />;
  if (loading) return <PageLoader />;
  return error ? <QueryError onRetry={refetch} /> : null;
};
