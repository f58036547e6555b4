/*
 * Lists the decided requests, newest first and grouped by month, and loads further pages on
 * demand. The groups are made anew from all loaded requests, so a month that is split between two
 * pages still gets a single heading.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { groupReimbursementsByMonth } from "../reimbursement-proofs/groupReimbursementsByMonth";
import { useUserReimbursementsListQuery } from "./ReimbursementsPage.generated";
import { ReimbursementsSection } from "./ReimbursementsSection";

const reimbursementHistoryPageSize = 8;

/** Requests that were decided, by month. */
export const UserReimbursementsList = () => {
  const { t } = useTranslation(["common", "errors"]);
  // `notifyOnNetworkStatusChange` makes `loading` true during `fetchMore` too, which the button
  // below shows; the list stays, because its data are still there.
  const { data, loading, error, refetch, fetchMore } = useUserReimbursementsListQuery({
    variables: {
      take: reimbursementHistoryPageSize,
      filter: { status: { notIn: ["CANCELLED", "WAITING_FOR_APPROVAL"] } },
      sorter: { createdAt: "DESC" },
    },
    notifyOnNetworkStatusChange: true,
  });
  if (!data) {
    if (loading) return <Loader className="mx-auto" />;
    return error ? <QueryError size="small" onRetry={() => refetch()} /> : null;
  }
  const { nodes, totalCount } = data.subventionReimbursementRequestPagination;
  // Skips what is loaded: after the first 8 of 20 it asks from the ninth on. No `updateQuery` is
  // given, so joining the pages is up to the Apollo cache.
  const loadMore = () =>
    fetchMore({ variables: { skip: nodes.length } }).catch(() => toast.error(t("errors:default")));
  return (
    <>
      {groupReimbursementsByMonth(nodes).map(({ month, values }) => (
        <ReimbursementsSection
          key={month}
          title={formatDate(`${month}-01`, "MMMM YYYY")}
          reimbursements={values}
        />
      ))}
      {nodes.length < totalCount && (
        <Button
          variant="stroke"
          loading={loading}
          onClick={() => void loadMore()}
          className="self-center"
        >
          {t("common:buttons.seeMore")}
        </Button>
      )}
    </>
  );
};
