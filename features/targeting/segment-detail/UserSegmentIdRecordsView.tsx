/*
 * Lists the members of one segment in a paged table. The page is read from the route's search and
 * sent with the query, which asks for no more than one page of rows. A second query, answered from
 * the cache alone, reads the state of the segment's computation, so that a list still in the
 * making shows as loading and not as empty.
 */
import { getRouteApi, Link } from "@tanstack/react-router";
import i18next, { type TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { MailAddress } from "../../../ui/text/MailAddress";
import { Text } from "../../../ui/text/Text";
import {
  useUserSegmentIdRecordsViewQuery,
  type UserSegmentIdRecordsViewQuery,
} from "./UserSegmentIdRecordsView.generated";
import { useUserSegmentIdViewQuery } from "./UserSegmentIdView.generated";

/**
 * One edge of the members' list, derived from the query so that it follows the fields asked for.
 * NonNullable strips the two levels that may be missing, company and segment.
 */
type Member = NonNullable<
  NonNullable<UserSegmentIdRecordsViewQuery["company"]>["userSegment"]
>["records"]["edges"][number];

const route = getRouteApi("/_authenticated-layout/admin/segments/$segmentId/");
/**
 * Serves as the query's limit and as the table's page size, which have to agree: 45 members make
 * five pages, the last with five rows.
 */
const pageSize = 10;

/**
 * A function of t and not a constant, since the headers follow the language in use.
 */
const columns = (t: TFunction): DataColumn<Member>[] => [
  {
    id: "user",
    header: t("userSegmentIdRecordsView.columns.user"),
    width: 200,
    cell: ({ node: { userId, firstName, lastName, email } }) => (
      <>
        <Link
          to="/admin/users/$userId"
          params={{ userId }}
          className="font-bold underline-offset-2 hover:underline"
        >
          {firstName} {lastName}
        </Link>
        <Text type="caption" className="text-neutral-medium">
          <MailAddress>{email}</MailAddress>
        </Text>
      </>
    ),
  },
  {
    id: "insertedAt",
    header: t("userSegmentIdRecordsView.columns.insertedAt"),
    width: 170,
    // Formatted for the language of the texts, which may differ from the browser's own.
    cell: ({ insertedAt }) => (
      <Text type="caption">{insertedAt.toLocaleString(i18next.language)}</Text>
    ),
  },
];

/** The people whom a segment holds. */
export const UserSegmentIdRecordsView = ({ segmentId }: { segmentId: string }) => {
  const { t } = useTranslation("userSegment");
  const company = useSelectedCompany();
  const { page, pageIndex, onPageChange } = useTableSearch(route.useSearch());
  const variables = { companyId: company.id, userSegmentId: segmentId };
  const { data, previousData, loading, error, refetch } = useUserSegmentIdRecordsViewQuery({
    variables: { ...variables, page, limit: pageSize },
  });
  // While another page is loading data is undefined; the rows and the total of the page before
  // stand in, so the table doesn't empty in between.
  const records = (data ?? previousData)?.company?.userSegment?.records;

  // A new segment is not an empty one: its first members are still being computed.
  const { data: frame } = useUserSegmentIdViewQuery({ variables, fetchPolicy: "cache-only" });
  // Compared with null alone: undefined means that the cache doesn't hold the segment, which says
  // nothing about its computation. This query sends no request; useSegmentInComputation asks for
  // the same document with the same variables, and its polling brings the change here.
  const isComputing = frame?.company?.userSegment?.lastComputedAt === null;

  // Computing counts as loading only while no member is known: with a total of 12 the rows stay in
  // view, with 0 or no answer the table waits.
  return (
    <DataTable
      label={t("userSegmentIdView.tabs.users")}
      columns={columns(t)}
      rows={records?.edges ?? []}
      rowKey={({ node }) => node.id}
      loading={loading || (isComputing && !records?.totalCount)}
      error={error}
      onRetry={refetch}
      placeholder={t("userSegmentIdRecordsView.empty")}
      paging={{ pageIndex, pageSize, totalCount: records?.totalCount ?? 0, onPageChange }}
    />
  );
};
