import { NetworkStatus } from "@apollo/client";
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { ContactItem, ContactItemSkeleton } from "./ContactItem";
import { useCompanyContactListQuery } from "./PointsOfContact.generated";

export const contactPageSize = 10;

/** The company's contacts in their order, ten more at each end. */
export const ContactPageList = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("home");
  const { data, error, networkStatus, refetch, fetchMore } = useCompanyContactListQuery({
    variables: { companyId, take: contactPageSize },
    notifyOnNetworkStatusChange: true,
  });
  const list = data?.company?.pointsOfContactPagination;
  const contacts = listedEdges(list).map(({ node }) => node);
  const isLoading = networkStatus !== NetworkStatus.ready && networkStatus !== NetworkStatus.error;
  const loadMore = () => fetchMore({ variables: { skip: contacts.length } });

  if (error && !list) return <QueryError onRetry={() => refetch()} />;
  return (
    <InfiniteList
      aria-label={t("components.contacts.title")}
      items={contacts}
      renderItem={(contact, index) => <ContactItem contact={contact} index={index} />}
      loading={isLoading}
      loadingCount={
        list ? Math.min(contactPageSize, list.totalCount - contacts.length) : contactPageSize
      }
      renderItemSkeleton={() => <ContactItemSkeleton />}
      onEndReached={
        list?.pageInfo.hasNextPage && !isLoading && !error
          ? () => void loadMore().catch(() => {})
          : undefined
      }
      footer={error && <QueryError size="small" onRetry={loadMore} />}
    />
  );
};
