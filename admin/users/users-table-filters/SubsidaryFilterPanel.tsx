/*
 * Draws the open menu in which the companies of a group are chosen to restrict the list. The
 * chosen ids are read from the filter on each render and not kept here; a change in the tree goes
 * through withMembership into a new filter for onFilterChanged. UserTableSubsidaryFilter draws the
 * closed header and imports this panel on demand.
 */
import { useTranslation } from "react-i18next";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { Text } from "../../../ui/text/Text";
import { withMembership } from "../users-list/usersFilter";
import { CohortCriteriaSubsidiaries } from "./CohortCriteriaSubsidiaries";
import { ColumnHeaderButton } from "./ColumnHeaderButton";
import type { SubsidaryFilterProps } from "./UserTableSubsidaryFilter";

/** Open from the start: it takes the place of the header that was pressed. */
const SubsidaryFilterPanel = ({ subsidiaries, filter, onFilterChanged }: SubsidaryFilterProps) => {
  const { t } = useTranslation();
  const label = t("userTableSubsidaryFilter.label");
  // Without a company filter this is an empty list, which leaves the header unmarked.
  const chosen = filter.companyMembership?.company?.id.in ?? [];
  return (
    <Popover defaultOpen>
      <PopoverTrigger render={<ColumnHeaderButton title={label} marked={chosen.length > 0} />} />
      <PopoverContent align="end" aria-label={label} className="w-96 max-w-full">
        <Text type="caption" semibold className="border-b border-neutral-lighter pb-2">
          {label}
        </Text>
        <CohortCriteriaSubsidiaries
          tree={subsidiaries}
          label={label}
          value={chosen}
          onChange={(ids) =>
            onFilterChanged(withMembership(filter, { company: { id: { in: ids } } }))
          }
        />
      </PopoverContent>
    </Popover>
  );
};

export default SubsidaryFilterPanel;
