import type { ReactNode } from "react";
import { KitIcon } from "../../../ui/icons/KitIcon";

/** For the fields of both columns: label, input and message each share a row. */
export const amountFieldClass =
  "row-span-3 row-start-1 grid grid-rows-subgrid first:col-start-1 last:col-start-3 [&>:first-child]:items-end";

interface AmountColumnsProps {
  total: ReactNode;
  refund: ReactNode;
}

/** The expense, and what is asked back of it; the inputs align however long their labels are. */
export const AmountColumns = ({ total, refund }: AmountColumnsProps) => (
  <div className="grid grid-cols-[minmax(0,1fr)_auto_minmax(0,1fr)] grid-rows-[auto_auto_auto] gap-x-2">
    {total}
    <span className="col-start-2 row-start-2 grid size-8 place-items-center self-center rounded-lg border border-neutral-light text-neutral-medium">
      <KitIcon name="ChevronRightOutline" size={16} />
    </span>
    {refund}
  </div>
);
