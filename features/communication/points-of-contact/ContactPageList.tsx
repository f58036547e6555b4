/*
 * Shows the contacts as a list that grows while it is scrolled. The query brings the first ten,
 * and reaching the end calls useGrowingList, which runs fetchMore and keeps whether a load is
 * under way or has failed. That state comes back to the list as skeletons or as a small error with
 * a retry.
 */
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { ContactItem, ContactItemSkeleton } from "./ContactItem";
import { useCompanyContactListQuery } from "./PointsOfContact.generated";

/**
 * ContactPage uses it too: both queries need equal variables to share one cached result, so the
 * number is kept in one place.
 */
export const contactPageSize = 10;

/** The company's contacts in their order, ten more at each end. */
export const ContactPageList = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("home");
  const { data, error, refetch, fetchMore } = useCompanyContactListQuery({
    variables: { companyId, take: contactPageSize },
  });
  const list = data?.company?.pointsOfContactPagination;
  const contacts = listedEdges(list).map(({ node }) => node);
  const more = useGrowingList({
    canLoad: Boolean(list?.pageInfo.hasNextPage),
    // skip is the number of contacts already listed: with 10 shown, the next load starts at the
    // eleventh. fetchMore keeps the query's other variables, companyId and take.
    loadMore: () => fetchMore({ variables: { skip: contacts.length } }),
  });

  // An error takes the list's place only when there is no list; a failed further load shows in the
  // footer, under the contacts already there.
  if (error && !list) return <QueryError onRetry={() => refetch()} />;
  // Skeletons are no more than the rows still to come: with 23 in total and 20 shown, the smaller
  // of 10 and 3 gives 3. Before the first answer the total is unknown, so there are 10.
  return (
    <InfiniteList
      aria-label={t("components.contacts.title")}
      items={contacts}
      renderItem={(contact, index) => <ContactItem contact={contact} index={index} />}
      loading={!list || more.isLoadingMore}
      loadingCount={
        list ? Math.min(contactPageSize, list.totalCount - contacts.length) : contactPageSize
      }
      renderItemSkeleton={() => <ContactItemSkeleton />}
      onEndReached={more.onEndReached}
      footer={more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
    />
  );
};
