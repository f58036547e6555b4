import { useSearch } from "@tanstack/react-router";
import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import type { NewsletterPaginationArgsFilter } from "../../../core/graphql/types.generated";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { newsletterColumns, type NewsletterColumn } from "./newsletterColumns";
import {
  useNewsletterTableDuplicateMutation,
  useNewsletterTableQuery,
} from "./NewsletterDashboard.generated";
import { NewsletterDeleteModal } from "./NewsletterDeleteModal";

interface NewsletterTableProps {
  filter: NewsletterPaginationArgsFilter;
  visibleColumns: readonly NewsletterColumn[];
  showDraft?: boolean;
  /** In place of a table without rows. */
  emptyState?: ReactNode;
}

const pageSize = 10;

export const NewsletterTable = ({
  filter,
  visibleColumns,
  showDraft = false,
  emptyState,
}: NewsletterTableProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.newsletterTable" });
  const { t: texts } = useTranslation("communication", {
    keyPrefix: "components.newsletterTable.columns",
  });
  const isWide = useMediaWidth("tablet");
  const { pageIndex, onPageChange } = useTableSearch(useSearch({ strict: false }));
  const [deletedId, setDeletedId] = useState<string>();
  const { data, previousData, loading, error, refetch } = useNewsletterTableQuery({
    fetchPolicy: "cache-and-network",
    variables: {
      filter,
      sorter: { sentAt: "DESC" },
      skip: pageIndex * pageSize,
      take: pageSize,
      showDraft,
    },
  });
  const [duplicate, { loading: isDuplicating }] = useNewsletterTableDuplicateMutation();
  const attempt = useAttempt();
  const newsletters = (data ?? previousData)?.newsletterPagination;
  // The table itself tells when this fails.
  const readAnew = () => void refetch().catch(() => {});

  const copy = async (newsletterId: string) => {
    if (isDuplicating) return;
    try {
      await duplicate({ variables: { newsletterId } });
      readAnew();
    } catch (failure) {
      showApiError(failure);
    }
  };

  return (
    <>
      {emptyState && newsletters?.totalCount === 0 && !error ? (
        emptyState
      ) : (
        <DataTable
          label={t("columns.object.header")}
          columns={newsletterColumns(texts, isWide, {
            onDuplicate: (id) => void attempt(() => copy(id)),
            onDelete: setDeletedId,
          }).filter(({ id }) => visibleColumns.includes(id))}
          rows={newsletters?.edges.map(({ node }) => node) ?? []}
          rowKey={({ id }) => id}
          loading={loading}
          error={error}
          onRetry={refetch}
          placeholder={t("noResult.title")}
          paging={{ pageIndex, pageSize, totalCount: newsletters?.totalCount ?? 0, onPageChange }}
        />
      )}
      <NewsletterDeleteModal
        newsletterId={deletedId}
        onClose={() => setDeletedId(undefined)}
        readAnew={readAnew}
      />
    </>
  );
};
