import type { ComponentType, ReactNode } from "react";
import { Cell as DefaultCell } from "./Cell";
import type { DataColumn, Sort } from "./columns";

interface ColumnFrame {
  id: string;
  /** Usually a Header. */
  Header?: ReactNode;
  /** Tells assistive technology how the column is sorted. */
  sorted?: Sort["direction"] | undefined;
  width?: number;
  maxWidth?: number;
}

type FieldColumn<Row> = {
  [Key in keyof Row & string]: {
    accessor: Key;
    Cell?: ComponentType<{ value: Row[Key] }>;
  };
}[keyof Row & string];

interface ComputedColumn<Row> {
  accessor?: (row: Row) => unknown;
  /** Takes what the accessor gives. */
  Cell?: ComponentType<{ value: never }>;
}

export type TableColumn<Row> = ColumnFrame & (FieldColumn<Row> | ComputedColumn<Row>);

const valueOf = <Row,>({ accessor }: TableColumn<Row>, row: Row): unknown => {
  if (typeof accessor === "function") return accessor(row);
  return accessor === undefined ? undefined : row[accessor];
};

export const toDataColumn = <Row,>(column: TableColumn<Row>): DataColumn<Row> => {
  const { id, Header, sorted, width, maxWidth } = column;
  // The column's type has paired the accessor with a cell that takes its value.
  const Cell = (column.Cell ?? DefaultCell) as ComponentType<{ value: unknown }>;
  return {
    id,
    header: Header,
    sorted,
    width,
    maxWidth,
    cell: (row) => <Cell value={valueOf(column, row)} />,
  };
};
