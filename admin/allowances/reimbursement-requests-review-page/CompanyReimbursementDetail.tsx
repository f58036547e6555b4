/*
 * Loads the chosen reimbursement request and hands it to the review, along with ways to replace it
 * after a decision and to read it again. Without a chosen id nothing is rendered.
 */
import { useState } from "react";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import {
  useCompanyReimbursementDetailQuery,
  type SubventionReimbursementDetailFragment,
} from "./ReimbursementRequestsReviewPage.generated";
import { ReimbursementReview } from "./ReimbursementReview";

/** Read anew each time it is chosen, and kept nowhere: it shows bank details. */
const LoadedDetail = ({ id }: { id: string }) => {
  const { data, previousData, loading, error, refetch } = useCompanyReimbursementDetailQuery({
    variables: { id },
    fetchPolicy: "no-cache",
  });
  const [decided, setDecided] = useState<SubventionReimbursementDetailFragment>();
  // A decision made here wins over whatever the query holds. The previous data fills in while a
  // new read has none yet, so the review stays mounted and keeps the amounts typed into it.
  const request = decided ?? (data ?? previousData)?.subventionReimbursementRequest;
  // Checked before loading and error, so that a reload, even a failed one, doesn't take the
  // request off the screen. The reload turns a rejection into undefined, which spares its caller a
  // catch.
  if (request)
    return (
      <ReimbursementReview
        reimbursement={request}
        isDecidedHere={decided !== undefined}
        onDecided={setDecided}
        onReload={() =>
          refetch().then(
            (answer) => answer.data?.subventionReimbursementRequest,
            () => undefined,
          )
        }
      />
    );
  if (loading) return <Loader className="mx-auto my-24" />;
  return error ? <QueryError size="small" onRetry={() => refetch()} /> : null;
};

/**
 * The key mounts a new detail for each id. Otherwise the decision on one request would be shown in
 * place of the next one.
 */
export const CompanyReimbursementDetail = ({
  selectedReimbursementId: id,
}: {
  selectedReimbursementId: string | undefined;
}) => id && <LoadedDetail key={id} id={id} />;
