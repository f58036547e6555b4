/*
 * Lists the order groups in an accordion and decides which stand open and when the others appear.
 * At first only the first group is rendered; its OrderGroupItems reports back once settled, and
 * then the other groups and onEndReached come into play. Items are mounted for open groups alone,
 * so a closed group loads nothing.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Accordion } from "../../../ui/controls/Accordion";
import { FlatList, type FlatListProps } from "../../../ui/lists/FlatList";
import { orderGroupKey, type OrderGroup } from "../orders-data/groupOrders";
import { OrderCardsSkeleton } from "./OrderCardsSkeleton";
import { OrderGroupAccordionItem } from "./OrderGroupAccordionItem";
import { OrderGroupItems } from "./OrderGroupItems";
import { OrderGroupSkeleton } from "./OrderGroupSkeleton";

/** Cards of the newest order that fill a screen while nobody knows how many there are. */
const firstCardsCount = 5;

interface OrderGroupsProps extends Pick<
  FlatListProps<OrderGroup>,
  "footer" | "loading" | "onEndReached"
> {
  groups: readonly OrderGroup[];
}

/** The newest group stands open until the person opens or closes something. */
export const OrderGroups = ({ groups, onEndReached, ...list }: OrderGroupsProps) => {
  const { t } = useTranslation("orders-v2");
  const keys = groups.map(orderGroupKey);
  // The joined keys tell whether the list has changed since the last render.
  const [seen, setSeen] = useState(keys.join());
  const [chosen, setChosen] = useState<string[]>();
  // Setting state while rendering makes React render again at once; storing the new keys makes
  // this condition false the next time.
  if (seen !== keys.join()) {
    setSeen(keys.join());
    // A choice with open groups outlives a new list. An empty one is dropped, so the first group
    // opens again.
    if (!chosen?.length) setChosen(undefined);
  }
  // Undefined means nothing was chosen yet, an empty array that all were closed; only the former
  // opens the first group.
  const open = chosen ?? keys.slice(0, 1);

  // The other groups wait for the cards of the newest, which would push them down.
  const [isWaiting, setIsWaiting] = useState(true);

  return (
    <Accordion
      type="multiple"
      value={open}
      onValueChange={(next) => {
        setChosen(next);
        // Closing the first group before it has loaded unmounts its items, which could then no
        // longer end the wait.
        setIsWaiting(false);
      }}
    >
      <FlatList
        items={isWaiting ? groups.slice(0, 1) : groups}
        keyExtractor={orderGroupKey}
        renderItem={(group) => (
          <OrderGroupAccordionItem group={group} groupKey={orderGroupKey(group)}>
            {open.includes(orderGroupKey(group)) && (
              <OrderGroupItems
                group={group}
                skeletonCount={isWaiting ? firstCardsCount : 1}
                onSettled={() => setIsWaiting(false)}
              />
            )}
          </OrderGroupAccordionItem>
        )}
        loadingCount={groups.length ? 10 : 1}
        renderItemSkeleton={() => (
          <>
            <OrderGroupSkeleton />
            {!groups.length && <OrderCardsSkeleton count={firstCardsCount} />}
          </>
        )}
        wrapperClassName="gap-4"
        aria-label={t("components.OrdersPage.title")}
        onEndReached={isWaiting ? undefined : onEndReached}
        {...list}
      />
    </Accordion>
  );
};
