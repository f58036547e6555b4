/*
 * Lists the requests that are still undecided, under one heading. It shows a loader, an error with
 * a retry or nothing at all, depending on how far its query has come.
 */
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useUserPendingReimbursementsListQuery } from "./ReimbursementsPage.generated";
import { ReimbursementsSection } from "./ReimbursementsSection";

/** Requests that wait for the company's decision. */
export const UserPendingReimbursementsList = () => {
  const { t } = useTranslation("translation", { keyPrefix: "UserPendingReimbursementsList" });
  const { data, loading, error, refetch } = useUserPendingReimbursementsListQuery();
  // Data are asked for first, so a list that is already there isn't replaced by the loader while
  // it is fetched again.
  if (!data) {
    if (loading) return <Loader className="mx-auto" />;
    return error ? <QueryError size="small" onRetry={() => refetch()} /> : null;
  }
  const requests = data.subventionReimbursementRequestPagination.nodes;
  // Without requests the heading goes as well.
  return requests.length ? (
    <ReimbursementsSection title={t("title")} reimbursements={requests} />
  ) : null;
};
