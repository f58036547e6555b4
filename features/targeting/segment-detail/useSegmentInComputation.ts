/*
 * Reads a segment, polls it while it has no computation time, and then drops the members cached in
 * the meantime. A flag in state ties this together: the answer sets it, the query turns it into an
 * interval, and its end runs the effect's cleanup.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useUserSegmentIdViewQuery } from "./UserSegmentIdView.generated";

const pollInterval = 3000;

/** A segment, asked for again and again while its members are being computed. */
export const useSegmentInComputation = (segmentId: string) => {
  const company = useSelectedCompany();
  const { cache } = useApolloClient();
  // Kept in state because the interval is an option of the very query whose answer decides it.
  const [isComputing, setIsComputing] = useState(false);
  const { data, previousData, loading, error, refetch } = useUserSegmentIdViewQuery({
    variables: { companyId: company.id, userSegmentId: segmentId },
    pollInterval: isComputing ? pollInterval : 0,
    notifyOnNetworkStatusChange: true,
  });
  const segment = (data ?? previousData)?.company?.userSegment;
  const isPending = Boolean(segment && !segment.lastComputedAt);
  // Settles after one more render, when both are equal; without the comparison it would render
  // without end.
  if (isPending !== isComputing) setIsComputing(isPending);

  useEffect(() => {
    // The cleanup runs when the computation ends, and also when the view is left or shows another
    // segment before that.
    if (!isComputing) return undefined;
    // The members that were read meanwhile are those of before.
    return () => {
      const id = cache.identify({ __typename: "UserSegment", id: segmentId });
      cache.evict({ id, fieldName: "records" });
    };
  }, [cache, isComputing, segmentId]);

  return { segment, loading, error, refetch };
};
