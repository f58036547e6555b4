import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { UsersArgsFilter, UserStatus } from "../../../core/graphql/types.generated";
import { TextField } from "../../../ui/forms/TextField";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import type { Sort } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import type { CohortMode } from "../audience/cohortUserValue";
import { manualSelectionColumns } from "./manualSelectionColumns";
import { manualSelectionVariables, pageSize } from "./manualSelectionVariables";
import { useCohortManualSelectorQuery } from "./ManualUserSelection.generated";
import { SelectionGoneNotice } from "./SelectionGoneNotice";

interface CohortManualSelectorProps {
  /** The people chosen or, in exclusion mode, those left out of everyone. */
  value: readonly string[];
  isExclusionMode: boolean;
  onChange: (userIds: string[]) => void;
  /** Starts the selection again, from nobody or from everyone. */
  onModeChange: (mode: CohortMode, isExclusionMode: boolean) => void;
  companyId?: string | null | undefined;
  additionalFilters: UsersArgsFilter;
  statusFilter?: readonly UserStatus[] | undefined;
}

/** Chooses people one by one among all of the company; the server searches, sorts and pages. */
const CohortManualSelector = ({
  value,
  isExclusionMode,
  onChange,
  onModeChange,
  ...among
}: CohortManualSelectorProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: "components.cohortManualSelector" });
  const isWide = useMediaWidth("tablet");
  const [text, setText] = useState("");
  const [pageIndex, setPageIndex] = useState(0);
  const [sort, setSort] = useState<Sort | undefined>({ id: "fullName", direction: "ASC" });
  const { data, previousData, loading, error, refetch } = useCohortManualSelectorQuery({
    variables: manualSelectionVariables({ text, pageIndex, sort, ...among }),
    // Somebody searched for in vain may have been added since.
    fetchPolicy: "cache-and-network",
  });
  const page = (data ?? previousData)?.usersPagination;

  // The screen around it asks for fewer people now, and this page is no more.
  if (pageIndex && data && !data.usersPagination.edges.length) setPageIndex(0);

  return (
    <div className="flex flex-col gap-3">
      {!isExclusionMode && <SelectionGoneNotice userIds={value} />}
      <TextField
        decoratorLeft="SearchOutline"
        aria-label={t("search.placeholder")}
        placeholder={t("search.placeholder")}
        autoComplete="off"
        value={text}
        onChange={({ target }) => {
          setText(target.value);
          setPageIndex(0);
        }}
        onKeyDown={(event) => {
          // The search answers while one types: Enter would send the form around it.
          if (event.key === "Enter") event.preventDefault();
        }}
      />
      <DataTable
        label={t("table.label")}
        columns={manualSelectionColumns(t, isWide)}
        rows={page?.edges.map(({ node }) => node) ?? []}
        rowKey={({ id }) => id}
        loading={loading}
        loadingCount={pageSize}
        error={error}
        onRetry={refetch}
        placeholder={t("table.placeholder")}
        sort={sort}
        onSortChange={setSort}
        selection={{
          ids: value,
          exclusion: isExclusionMode,
          onChange,
          // Beside a search the box is about the people shown, and never chooses everyone.
          ...(!text.trim() && {
            onToggleAll: () => onModeChange("SELECT", !value.length && !isExclusionMode),
          }),
        }}
        paging={{
          pageIndex,
          pageSize,
          totalCount: page?.totalCount ?? 0,
          onPageChange: setPageIndex,
        }}
      />
    </div>
  );
};
export default CohortManualSelector;
