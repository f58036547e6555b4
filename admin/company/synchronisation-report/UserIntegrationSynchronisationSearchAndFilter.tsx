/*
 * Puts the text search and the status filter side by side. It stores neither of them: both report
 * to the parent, which passes the current values back in.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import type { ProfileStatusFilterProps } from "./ProfileStatusButton";
import { ProfileStatusFilter } from "./ProfileStatusFilter";

interface UserIntegrationSynchronisationSearchAndFilterProps extends ProfileStatusFilterProps {
  /** What is searched for already when the bar appears. */
  search: string;
  onSearch: (search: string) => void;
  className?: string;
}

/**
 * What remains after the named props is exactly the set that ProfileStatusFilter takes, so a prop
 * added to this bar has to be named here or it ends up there.
 */
export const UserIntegrationSynchronisationSearchAndFilter = ({
  search,
  onSearch,
  className,
  ...filter
}: UserIntegrationSynchronisationSearchAndFilterProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationSearchAndFilter",
  });
  return (
    <div className={cn("flex items-center gap-3", className)}>
      <SearchInput
        fullwidth
        defaultValue={search}
        placeholder={t("searchBarPlaceholder")}
        onSearch={onSearch}
      />
      <div className="shrink-0">
        <ProfileStatusFilter {...filter} />
      </div>
    </div>
  );
};
