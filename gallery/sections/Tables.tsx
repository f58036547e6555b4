/*
 * Shows two kinds of table, a filter drawer, and the paging controls, all on the same 45 made-up
 * allowances. People cuts its page out of the data while rendering, whereas Paged waits for the
 * table to ask and then stores the rows. Filters keeps its own text and does not touch either
 * table. The loading, empty and failed tables share one set of props, still, and differ only in
 * what is added to it.
 */
import { useState } from "react";
import { Tag } from "../../ui/controls/Tag";
import { InputGroup } from "../../ui/forms/inputs/InputGroup";
import { DataTable } from "../../ui/tables/DataTable";
import { FilterDrawer } from "../../ui/overlays/FilterDrawer";
import { BoldCell } from "../../ui/tables/Cell";
import type { DataColumn, Sort } from "../../ui/tables/columns";
import { Header } from "../../ui/tables/Header";
import { PageSizer } from "../../ui/tables/PageSizer";
import { Pagination } from "../../ui/tables/Pagination";
import { Table } from "../../ui/tables/Table";
import type { TableColumn } from "../../ui/tables/tableColumns";
import { Text } from "../../ui/text/Text";
import { Specimen } from "../Specimen";

interface Allowance {
  id: string;
  name: string;
  email: string;
  /**
   * Null means there is no end date, so code reading it must handle both cases.
   */
  endsAt: Date | null;
  amount: number;
}

/**
 * Ids run from "0" to "44" while the e-mail numbers start at 1, so id "1" belongs to employee.2.
 * Rows whose index divides by 4 have no end date. The others take a month from i % 12, counted
 * from zero as Date does: i = 5 gives June.
 */
const all: Allowance[] = Array.from({ length: 45 }, (_, i) => ({
  id: String(i),
  name: ["Camille Arnaud", "Léo Baptiste", "Inès Carpentier-Delacroix"][i % 3] ?? "",
  email: `employee.${i + 1}@example.com`,
  endsAt: i % 4 ? new Date(2026, i % 12, 5) : null,
  amount: i * 10,
}));

/**
 * Cells here are functions of the whole row, and only name and email are marked sortable.
 */
const columns: DataColumn<Allowance>[] = [
  {
    id: "name",
    header: "Name",
    sortable: true,
    width: 160,
    cell: ({ name }) => <Text semibold>{name}</Text>,
  },
  { id: "email", header: "E-mail", sortable: true, width: 220, cell: ({ email }) => email },
  { id: "status", header: "Status", width: 120, cell: () => <Tag>Active</Tag> },
  { id: "amount", header: "Amount", align: "end", width: 100, cell: ({ amount }) => `€${amount}` },
];

/**
 * Unlike the columns above, these name their value through an accessor, either a property name or
 * a function of the row, and give the header as an element.
 */
const plainColumns: TableColumn<Allowance>[] = [
  { id: "name", accessor: "name", Header: <Header>Name</Header>, Cell: BoldCell, width: 160 },
  { id: "email", accessor: "email", Header: <Header>E-mail</Header>, width: 220 },
  {
    id: "endsAt",
    accessor: "endsAt",
    Header: <Header onAction={() => {}}>Ends on</Header>,
    sorted: "ASC",
    width: 140,
  },
  { id: "amount", accessor: ({ amount }) => amount, Header: <Header>Amount</Header>, width: 100 },
];

const People = () => {
  const [sort, setSort] = useState<Sort>();
  // Holds ids, not positions, so a selection remains when the page changes. "1" is the second row
  // of the first page.
  const [ids, setIds] = useState<string[]>(["1"]);
  // Counted from zero: page 2 shows slice(10, 15), and the 45 rows fill pages 0 to 8.
  const [page, setPage] = useState(0);
  return (
    <DataTable
      className="w-full"
      label="Employees"
      columns={columns}
      rows={all.slice(page * 5, page * 5 + 5)}
      rowKey={({ id }) => id}
      placeholder="Nobody yet"
      sort={sort}
      onSortChange={setSort}
      selection={{ ids, onChange: setIds }}
      renderDetail={({ email }) => <Text>Two tickets were sent to {email}.</Text>}
      hasDetail={({ id }) => id !== "2"}
      paging={{
        pageIndex: page,
        pageSize: 5,
        totalCount: all.length,
        onPageChange: setPage,
        countLabel: ({ first, last, total }) => `${first}-${last} of ${total}`,
      }}
    />
  );
};

const Paged = () => {
  // Empty until the table calls onChange, the only thing that fills it. Page 4 at size 10 asks for
  // 40 to 50 and slice returns the five rows that remain.
  const [rows, setRows] = useState<Allowance[]>([]);
  const [pressed, setPressed] = useState("");
  return (
    <div className="w-full min-w-0">
      <Table
        label="Allowances"
        columns={plainColumns}
        data={rows}
        totalCount={all.length}
        onChange={(page, size) => setRows(all.slice(page * size, (page + 1) * size))}
        onClickItem={({ name }) => setPressed(name)}
      />
      <output>{pressed}</output>
    </div>
  );
};

const Filters = () => {
  const [opened, setOpened] = useState(false);
  // Updated on each keystroke, so the drawer's label and active mark follow the text before the
  // form is submitted.
  const [name, setName] = useState("");
  return (
    <FilterDrawer
      opened={opened}
      onOpenChange={setOpened}
      label={name ? "Filter (1)" : "Filter"}
      isActive={Boolean(name)}
      title="Filters"
      resetText="Reset"
      cancelText="Cancel"
      submitText="Save"
      onReset={() => setName("")}
      formId="filters"
    >
      <form
        id="filters"
        onSubmit={(event) => {
          // Stops the browser from submitting the form itself, which would load a page and lose
          // this state. The form's id matches the drawer's formId, which ties the two together.
          event.preventDefault();
          setOpened(false);
        }}
      >
        <InputGroup
          label="Name"
          name="name"
          value={name}
          onChange={({ target }) => setName(target.value)}
        />
      </form>
    </FilterDrawer>
  );
};

/**
 * The row type is written out on rowKey because this object stands alone, with no table around it
 * to infer the type from.
 */
const still = {
  label: "Employees",
  className: "w-full",
  columns,
  rows: [],
  rowKey: ({ id }: Allowance) => id,
  placeholder: "Nobody matches these filters.",
};

export default function Tables() {
  // Feeds the page sizer alone; the tables above keep their own sizes.
  const [size, setSize] = useState(10);
  return (
    <>
      <Specimen title="Data table: sorting, selection, details, pages">
        <People />
      </Specimen>
      <Specimen title="Table with its own pages">
        <Paged />
      </Specimen>
      <Specimen title="Filters in a drawer">
        <Filters />
      </Specimen>
      <Specimen title="Loading">
        <DataTable {...still} loading loadingCount={3} />
      </Specimen>
      <Specimen title="No match">
        <DataTable {...still} />
      </Specimen>
      <Specimen title="Failed">
        <DataTable {...still} error={new Error("offline")} onRetry={() => {}} />
      </Specimen>
      <Specimen title="Pages">
        <Pagination totalCount={200} />
        <Pagination totalCount={200} currentPage={9} />
        <Pagination totalCount={30} disabled />
      </Specimen>
      <Specimen title="Page size">
        <PageSizer value={size} onChange={setSize} />
      </Specimen>
    </>
  );
}
