/*
 * Draws the open menu of a column header: two sort buttons if the column sorts, then its filter if
 * its kind has one. Sorter and filter belong to the parent; each choice is reported through a
 * callback and comes back as props, from which the pressed button and the header's mark are
 * derived. UsersTableSortFilterPopover loads this panel on demand.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { Text } from "../../../ui/text/Text";
import { ColumnFilter } from "./ColumnFilter";
import { ColumnHeaderButton } from "./ColumnHeaderButton";
import {
  hasFilter,
  isInForce,
  sortIdOf,
  type UsersTableSortFilterPopoverProps,
} from "./columnFilters";

/**
 * The last part of the translation key for each direction, as in sorting.charactersAsc.
 */
const directions = { ASC: "charactersAsc", DESC: "charactersDesc" } as const;

/** Open from the start: it takes the place of the header that was pressed. */
const SortFilterPanel = (props: UsersTableSortFilterPopoverProps) => {
  const { headerTitle, type, filter, sorter, onSorterChanged, sorting } = props;
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersTableSortFilterPopover" });
  const id = sortIdOf(type);
  return (
    <Popover defaultOpen>
      <PopoverTrigger
        render={<ColumnHeaderButton title={headerTitle} marked={isInForce(filter, type)} />}
      />
      <PopoverContent
        align="end"
        aria-label={headerTitle}
        className={cn("max-w-full p-2", hasFilter(type) && "w-88")}
      >
        {sorting &&
          (["ASC", "DESC"] as const).map((direction) => {
            // Both the column and the direction must match: a list sorted by nationality, DESC,
            // presses only the second button of the nationality column. Pressing it again sends
            // the same sorter; it doesn't undo the sorting.
            const isChosen = sorter?.id === id && sorter.direction === direction;
            return (
              <button
                key={direction}
                type="button"
                aria-pressed={isChosen}
                onClick={() => onSorterChanged({ id, direction })}
                className={cn(
                  "block w-full rounded-md px-2 py-2 text-left text-body hover:bg-neutral-lightest",
                  isChosen && "font-semibold text-primary-dark",
                )}
              >
                {t(`sorting.${directions[direction]}`)}
              </button>
            );
          })}
        {hasFilter(type) && (
          <>
            <Text
              type="caption"
              semibold
              className="border-b border-neutral-lighter px-2 pt-1 pb-2"
            >
              {t("filters")}
            </Text>
            <ColumnFilter {...props} />
          </>
        )}
      </PopoverContent>
    </Popover>
  );
};

/**
 * The default export is what the import in UsersTableSortFilterPopover hands to lazyMenu.
 */
export default SortFilterPanel;
