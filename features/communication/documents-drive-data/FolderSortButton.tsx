/*
 * Shows the current order by date and asks the caller to reverse it.
 */
import { useTranslation } from "react-i18next";
import type { SortDirection } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";

interface FolderSortButtonProps {
  sort: SortDirection;
  onToggle: () => void;
}

/**
 * Icon and text tell the order in force, not the one a press leads to: DESC reads as most recent
 * first. The state lives in useFolderPages, which flips it in toggleSort.
 */
export const FolderSortButton = ({ sort, onToggle }: FolderSortButtonProps) => {
  const { t } = useTranslation("translation");
  return (
    <Button
      variant="ghost"
      color="neutral"
      iconRight={sort === "DESC" ? "ChevronDownOutline" : "ChevronUpOutline"}
      onClick={onToggle}
    >
      {sort === "DESC"
        ? t("companyDrive.common.header.sorter.mostRecent")
        : t("companyDrive.common.header.sorter.leastRecent")}
    </Button>
  );
};
