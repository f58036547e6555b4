/*
 * Shows one list of a recap as a table with a search field above it. useLocalTable takes the rows
 * with texts and compare, and what it gives back is split: the search handler goes to the input,
 * the rest to DataTable.
 */
import { useTranslation } from "react-i18next";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import { useLocalTable } from "./useLocalTable";

interface RecapTableProps<Row, SortId extends string> {
  /** Whose texts: the name of the table. */
  name: "Added" | "Error" | "Updated";
  label: string;
  rows: readonly Row[];
  /**
   * Must tell the rows apart, even when one person stands in several of them.
   */
  rowKey: (row: Row) => string;
  columns: DataColumn<Row, SortId>[];
  texts: (row: Row) => string[];
  /**
   * Needs a comparison for each SortId, so a sort id without one is a type error.
   */
  compare: Record<SortId, (a: Row, b: Row) => number>;
}

/** One list of a recap, with a search of its own. */
export const RecapTable = <Row, SortId extends string>({
  name,
  label,
  rows,
  rowKey,
  columns,
  texts,
  compare,
}: RecapTableProps<Row, SortId>) => {
  const { t } = useTranslation("usersImport");
  // The name is part of the key: "Added" reads its texts below components.UsersImportRecapAdded.
  const prefix = `components.UsersImportRecap${name}`;
  const { onSearch, paging, ...table } = useLocalTable(rows, { texts, compare });
  return (
    <div className="flex flex-col gap-4 pt-4">
      <SearchInput
        placeholder={t(`${prefix}.searchPlaceholder`)}
        onSearch={onSearch}
        className="max-w-88"
        fullwidth
      />
      <DataTable
        {...table}
        label={label}
        columns={columns}
        rowKey={rowKey}
        placeholder={t(`${prefix}.tablePlaceholder`)}
        paging={{ ...paging, countLabel: (range) => t(`${prefix}.countLabel`, range) }}
      />
    </div>
  );
};
