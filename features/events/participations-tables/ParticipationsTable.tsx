/*
 * Draws the filter, the search box and the matching rows, or a message with a link to the event's
 * access page when the list has nobody at all. Page, sort and narrowing live in the list that is
 * passed in, and filter, search, sort and paging all report through its change. Rows, total and
 * refetch come from the caller, so a change here takes effect once the caller passes new ones. The
 * removal modal hangs on the action of the same list, and a success there asks for the rows again.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { DataTable, type DataTableProps } from "../../../ui/tables/DataTable";
import { GatheringAdminParticipationsTableActionsModal } from "../participation-removal/GatheringAdminParticipationsTableActionsModal";
import { AdminParticipationsFilter } from "./AdminParticipationsFilter";
import { GatheringAdminSearchInput } from "./GatheringAdminSearchInput";
import type { RegistrationFilter } from "./participationsFilterSchema";
import type { GatheringAdminParticipationsTableFragment } from "./ParticipationsTables.generated";
import { pageSize, type useParticipationsList } from "./useParticipationsList";

/**
 * Sort, paging, retry and placeholder are not among the picked props, since they are set here from
 * list, totalCount, refetch and the translations.
 */
interface ParticipationsTableProps<Row, SortId extends string> extends Pick<
  DataTableProps<Row, SortId>,
  "columns" | "error" | "hasDetail" | "label" | "loading" | "renderDetail" | "rowKey" | "rows"
> {
  gathering: GatheringAdminParticipationsTableFragment;
  list: ReturnType<typeof useParticipationsList<SortId>>;
  /**
   * Undefined as long as no count is known. That doesn't count as empty, and the paging shows 0
   * for it.
   */
  totalCount: number | undefined;
  refetch: () => Promise<unknown>;
  /**
   * Goes to the filter control alone. It isn't merged into the variables of list here.
   */
  forcedFilter?: RegistrationFilter;
}

/** A list of an event's people under its filter and search, with the removals asked for in it. */
export const ParticipationsTable = <Row, SortId extends string>({
  gathering,
  list,
  totalCount,
  refetch,
  forcedFilter,
  ...table
}: ParticipationsTableProps<Row, SortId>): ReactNode => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.adminParticipationsTable" });
  const { pageIndex, sort, isNarrowed, change, action, setAction } = list;
  // A search that finds 0 people keeps the table with its placeholder, because the list is
  // narrowed then. Only a finished load with a count of 0 and neither filter nor search replaces
  // the table.
  const isEmpty = totalCount === 0 && !table.loading && !isNarrowed;

  return (
    <div className="flex min-w-0 flex-col gap-4">
      <div className="flex gap-3">
        <AdminParticipationsFilter
          gathering={gathering}
          {...(forcedFilter && { forcedFilter })}
          onFilterChange={(registration) => change({ registration })}
        />
        <GatheringAdminSearchInput
          className="min-w-0 flex-1"
          onSearchChange={(search) => change({ search: search.trim() })}
        />
      </div>
      {isEmpty ? (
        <EmptyState
          className="py-8"
          title={t("emptyState.title")}
          message={t("emptyState.message")}
          action={
            <ButtonLink
              to="/admin/gathering/update/$gatheringId/access"
              params={{ gatheringId: gathering.id }}
              iconRight="PlusOutline"
            >
              {t("emptyState.buttons.noInvitation")}
            </ButtonLink>
          }
        />
      ) : (
        <DataTable
          {...table}
          onRetry={refetch}
          placeholder={t("table.placeholder")}
          sort={sort}
          onSortChange={(chosen) => change({ sort: chosen })}
          paging={{
            pageIndex,
            pageSize,
            totalCount: totalCount ?? 0,
            // change goes back to page 0 unless it is given a pageIndex, so paging has to name the
            // page.
            onPageChange: (page) => change({ pageIndex: page }),
            countLabel: (rows) => t("table.count", rows),
          }}
        />
      )}
      <GatheringAdminParticipationsTableActionsModal
        action={action}
        // A list that can't be read anew shows that itself.
        onSuccess={() => refetch().catch(() => undefined)}
        onCancel={() => setAction(undefined)}
      />
    </div>
  );
};
