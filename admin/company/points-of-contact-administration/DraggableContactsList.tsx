/*
 * Shows the contacts as a numbered, sortable list that loads further pages as its end comes into
 * view. The query's rows pass through useContactOrder, which lays the administrator's own order
 * over them, and the result feeds both the list and the paging. Edit and delete only put a contact
 * into state here; the dialogs at the bottom open on that state and clear it when they close.
 */
import { NetworkStatus } from "@apollo/client";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import {
  ContactItem,
  ContactItemSkeleton,
} from "../../../features/communication/points-of-contact/ContactItem";
import type { ContactItemFragment } from "../../../features/communication/points-of-contact/PointsOfContact.generated";
import { QueryError } from "../../../ui/feedback/QueryError";
import { SortableList } from "../../../ui/lists/SortableList";
import { useEndReached } from "../../../ui/lists/useEndReached";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { DeleteContactDialog } from "./DeleteContactDialog";
import { EditContactDialog } from "./EditContactDialog";
import { useCompanyDraggableContactListQuery } from "./PointsOfContactAdministration.generated";
import { pageSize } from "./readContact";
import { useContactOrder } from "./useContactOrder";

interface DraggableContactsListProps {
  companyId: string;
  /**
   * Called from an effect that depends on it, so it should keep its identity between renders; a
   * state setter does.
   */
  onContactsTotalCountChange: (totalCount: number) => void;
}

/** The company's contacts, put in order by hand; ten more at each end. */
export const DraggableContactsList = ({
  companyId,
  onContactsTotalCountChange,
}: DraggableContactsListProps) => {
  const { t } = useTranslation("adminCompany");
  // The contact itself serves as the open flag: undefined means that the dialog is closed.
  const [toEdit, setToEdit] = useState<ContactItemFragment>();
  const [toDelete, setToDelete] = useState<ContactItemFragment>();
  // Held here because it stops the paging: rows arriving in the middle of a drag would change the
  // list under the pointer.
  const [isDragging, setIsDragging] = useState(false);
  // Without notifyOnNetworkStatusChange a running fetchMore would not cause a render, and the
  // skeletons for the next page would not appear.
  const { data, error, networkStatus, refetch, fetchMore } = useCompanyDraggableContactListQuery({
    variables: { companyId, take: pageSize },
    notifyOnNetworkStatusChange: true,
  });
  const list = data?.company?.pointsOfContactPagination;
  const totalCount = list?.totalCount;
  const { contacts, move, moveFirst } = useContactOrder(listedEdges(list).map(({ node }) => node));
  // True only for a further page. A refetch has another status, so it adds no skeletons below rows
  // that are already there.
  const isLoading = networkStatus === NetworkStatus.fetchMore;
  const hasMore = list?.pageInfo.hasNextPage ?? false;
  const more = useGrowingList({
    canLoad: hasMore && !isDragging,
    // The own order rearranges the loaded rows without changing their number, so the length is
    // also the next offset. With 10 rows loaded this asks for skip 10, while take stays at 10 from
    // the original variables.
    loadMore: () => fetchMore({ variables: { skip: contacts.length } }),
  });
  const { setList, setMarker } = useEndReached({
    direction: "vertical",
    threshold: 0,
    onEndReached: more.onEndReached,
  });

  // The parent's state may not be set during rendering, hence the effect. A total of 0 is reported
  // too; only a missing one is held back.
  useEffect(() => {
    if (totalCount !== undefined) onContactsTotalCountChange(totalCount);
  }, [totalCount, onContactsTotalCountChange]);

  // With a list already loaded, an error does not replace the rows.
  if (!list && error) return <QueryError onRetry={() => refetch()} />;
  return (
    <div ref={setList} className="flex flex-col gap-3">
      <SortableList
        label={t("components.CompanyTemplate.tabs.contacts")}
        items={contacts}
        keyOf={({ id }) => id}
        onMove={move}
        onDraggingChange={setIsDragging}
        className="flex flex-col gap-3"
        renderItem={(contact, index, handle) => (
          <div className="flex items-center gap-3">
            <span className="w-7 shrink-0 text-right font-semibold text-neutral-medium tabular-nums max-md:hidden">
              {`${index + 1}.`}
            </span>
            <div className="min-w-0 grow">
              <ContactItem
                contact={contact}
                index={index}
                prefix={handle}
                editableProps={{
                  onEdit: setToEdit,
                  // Bound to the row's contact here, whereas onEdit receives its contact from the
                  // item.
                  onDelete: () => setToDelete(contact),
                  onClickUp: moveFirst,
                }}
              />
            </div>
          </div>
        )}
      />
      {(!list || isLoading) &&
        Array.from({ length: pageSize }, (_, i) => <ContactItemSkeleton key={i} />)}
      {more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
      {more.onEndReached && <span ref={setMarker} aria-hidden />}
      <EditContactDialog
        companyId={companyId}
        contact={toEdit}
        onClose={() => setToEdit(undefined)}
      />
      <DeleteContactDialog contact={toDelete} onClose={() => setToDelete(undefined)} />
    </div>
  );
};
