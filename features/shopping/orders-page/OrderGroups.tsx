import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Accordion } from "../../../ui/controls/Accordion";
import { FlatList, type FlatListProps } from "../../../ui/lists/FlatList";
import { orderGroupKey, type OrderGroup } from "../orders-data/groupOrders";
import { OrderGroupAccordionItem } from "./OrderGroupAccordionItem";
import { OrderGroupSkeleton } from "./OrderGroupSkeleton";

interface OrderGroupsProps extends Pick<
  FlatListProps<OrderGroup>,
  "footer" | "loading" | "onEndReached"
> {
  groups: readonly OrderGroup[];
}

/** The newest group stands open until the person opens or closes something. */
export const OrderGroups = ({ groups, ...list }: OrderGroupsProps) => {
  const { t } = useTranslation("orders-v2");
  const keys = groups.map(orderGroupKey);
  const [seen, setSeen] = useState(keys.join());
  const [chosen, setChosen] = useState<string[]>();
  if (seen !== keys.join()) {
    setSeen(keys.join());
    if (!chosen?.length) setChosen(undefined);
  }
  const open = chosen ?? keys.slice(0, 1);

  return (
    <Accordion type="multiple" value={open} onValueChange={setChosen}>
      <FlatList
        items={groups}
        keyExtractor={orderGroupKey}
        renderItem={(group) => (
          <OrderGroupAccordionItem
            group={group}
            groupKey={orderGroupKey(group)}
            isOpen={open.includes(orderGroupKey(group))}
          />
        )}
        loadingCount={10}
        renderItemSkeleton={() => <OrderGroupSkeleton />}
        wrapperClassName="gap-4"
        aria-label={t("components.OrdersPage.title")}
        {...list}
      />
    </Accordion>
  );
};
