/*
 * Lays out one order group as an accordion item: the date is the trigger, the invoice number and
 * the invoices menu stand beside it, and the children are the content. The menu sits outside the
 * trigger, so that pressing it does not open or close the group.
 */
import type { ReactNode } from "react";
import { formatDate } from "../../../core/dates/dates";
import { Accordion } from "../../../ui/controls/Accordion";
import { OrderInvoicesDropdown } from "../order-card/OrderInvoicesDropdown";
import type { OrderGroup } from "../orders-data/groupOrders";

interface OrderGroupAccordionItemProps {
  group: OrderGroup;
  /**
   * Has to equal the key that the surrounding accordion keeps in its value, or the group would not
   * open.
   */
  groupKey: string;
  /**
   * False from OrderGroups while the group is closed.
   */
  children: ReactNode;
}

export const OrderGroupAccordionItem = ({
  group,
  groupKey,
  children,
}: OrderGroupAccordionItemProps) => (
  <Accordion.Item value={groupKey} className="border-b-0 py-0 md:border-b-0">
    <div className="flex items-center gap-3">
      <Accordion.Header
        render={(props) => <h2 {...props}>{props.children}</h2>}
        className="shrink-0"
      >
        <Accordion.Trigger className="min-h-11">
          {formatDate(group.date, "DD MMM YYYY")}
        </Accordion.Trigger>
      </Accordion.Header>
      <span className="h-px min-w-4 flex-1 bg-neutral-lighter" />
      <div className="flex shrink-0 items-center">
        {group.invoiceIdentifier && (
          <span className="hidden text-caption text-neutral-medium md:inline">
            #{group.invoiceIdentifier} -
          </span>
        )}
        <OrderInvoicesDropdown orderId={group.orderId} />
      </div>
    </div>
    <Accordion.Content>{children}</Accordion.Content>
  </Accordion.Item>
);
