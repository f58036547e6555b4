/*
 * Chooses how a column header is drawn: plain text if the column neither sorts nor filters,
 * otherwise a button whose menu is loaded on demand through lazyMenu.
 */
import { lazyMenu, type MenuTriggerEvents } from "../../../ui/overlays/lazyMenu";
import { ColumnHeaderButton } from "./ColumnHeaderButton";
import { hasFilter, isInForce, type UsersTableSortFilterPopoverProps } from "./columnFilters";

/**
 * Picks its props by hand, so that sorter, callbacks and custom field details don't reach the
 * button.
 */
const Trigger = ({
  headerTitle,
  type,
  filter,
  "aria-busy": busy,
  onPointerEnter,
  onFocus,
  onClick,
}: UsersTableSortFilterPopoverProps & MenuTriggerEvents) => (
  <ColumnHeaderButton
    title={headerTitle}
    marked={isInForce(filter, type)}
    aria-haspopup="dialog"
    aria-busy={busy}
    onPointerEnter={onPointerEnter}
    onFocus={onFocus}
    onClick={onClick}
  />
);

const ActiveHeader = lazyMenu<UsersTableSortFilterPopoverProps>(
  Trigger,
  () => import("./SortFilterPanel"),
);

/** A column's header, with its sorting and its filter where it has them. */
export const UsersTableSortFilterPopover = (props: UsersTableSortFilterPopoverProps) =>
  props.sorting || hasFilter(props.type) ? <ActiveHeader {...props} /> : props.headerTitle;
