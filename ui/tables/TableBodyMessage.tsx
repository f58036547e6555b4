import type { ReactNode } from "react";

/** What stands in the place of the rows when there are none to show. */
export const TableBodyMessage = ({
  columnCount,
  children,
}: {
  columnCount: number;
  children: ReactNode;
}) => (
  <tr>
    <td colSpan={columnCount}>
      <div className="table__message">{children}</div>
    </td>
  </tr>
);
