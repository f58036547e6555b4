/*
 * Draws the dropdown in which whole groups of statuses are ticked on and off. The selection
 * belongs to the caller as a flat array of statuses: each row reads its tick from it with hasGroup
 * and hands back the array that toggleGroup makes, so no copy is kept here. The component is the
 * default export because SubventionReimbursementsStatusFilter loads this module through a dynamic
 * import.
 */
import { Menu } from "@base-ui/react/menu";
import { useTranslation } from "react-i18next";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { StatusFilterButton } from "./StatusFilterButton";
import {
  groupNames,
  hasGroup,
  toggleGroup,
  type ReimbursementStatusGroup,
} from "./reimbursementStatusGroups";
import type { StatusFilterProps } from "./SubventionReimbursementsStatusFilter";

/**
 * Translation keys for the rows. The satisfies clause makes a group without a label a compile
 * error, so a new group in reimbursementStatusGroups has to be named here too.
 */
const labels = {
  VALIDATED: "validated",
  REJECTED: "rejected",
  WAITING: "waiting",
} as const satisfies Record<ReimbursementStatusGroup, string>;

/** Open from the start: it takes the place of the button that was pressed. */
const StatusFilterMenu = ({
  reimbursementStatus,
  onReimbursementStatusChange,
}: StatusFilterProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "handleReimbursementStatusFilterChange",
  });
  // The rows ignore the new checked value, as toggleGroup works out the direction from the same
  // array that hasGroup reads. With WAITING alone ticked, pressing VALIDATED hands back five
  // statuses, the one that waits and the four validated ones.
  return (
    <DropdownMenu defaultOpen>
      <DropdownMenuTrigger
        render={<StatusFilterButton reimbursementStatus={reimbursementStatus} />}
      />
      <DropdownMenuContent sideOffset={4} className="min-w-56">
        <Menu.Group>
          <Menu.GroupLabel className="px-3 py-2 text-body font-semibold">
            {t("status")}
          </Menu.GroupLabel>
          <DropdownMenuSeparator />
          {groupNames.map((group) => (
            <Menu.CheckboxItem
              key={group}
              checked={hasGroup(reimbursementStatus, group)}
              onCheckedChange={() =>
                onReimbursementStatusChange(toggleGroup(reimbursementStatus, group))
              }
              className="menu-item group gap-3"
            >
              <span className="grid size-5 shrink-0 place-items-center rounded-sm border-2 border-neutral-medium/75 group-data-checked:border-primary group-data-checked:bg-primary group-data-checked:text-on-primary">
                <KitIcon
                  name="Check12Outline"
                  size={12}
                  className="group-not-data-checked:invisible"
                />
              </span>
              {t(labels[group])}
            </Menu.CheckboxItem>
          ))}
        </Menu.Group>
      </DropdownMenuContent>
    </DropdownMenu>
  );
};

export default StatusFilterMenu;
