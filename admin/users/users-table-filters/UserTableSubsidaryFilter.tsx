import { useTranslation } from "react-i18next";
import type { TreeNode } from "../../../ui/forms/inputs/treeNodes";
import { lazyMenu, type MenuTriggerEvents } from "../../../ui/overlays/lazyMenu";
import { ColumnHeaderButton } from "./ColumnHeaderButton";
import type { FilterProps } from "./columnFilters";

export interface SubsidaryFilterProps extends FilterProps {
  /** The company, with those below it. */
  subsidiaries: TreeNode;
}

const Trigger = ({
  filter,
  subsidiaries: _subsidiaries,
  onFilterChanged: _onFilterChanged,
  ...events
}: SubsidaryFilterProps & MenuTriggerEvents) => {
  const { t } = useTranslation();
  return (
    <ColumnHeaderButton
      title={t("userTableSubsidaryFilter.label")}
      marked={Boolean(filter.companyMembership?.company?.id.in.length)}
      aria-haspopup="dialog"
      {...events}
    />
  );
};

/** The header of the column that says in which company of the group somebody is. */
export const UserTableSubsidaryFilter = lazyMenu<SubsidaryFilterProps>(
  Trigger,
  () => import("./SubsidaryFilterPanel"),
);
