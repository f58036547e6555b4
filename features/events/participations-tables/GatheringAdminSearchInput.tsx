import { useTranslation } from "react-i18next";
import { TextField } from "../../../ui/forms/TextField";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface GatheringAdminSearchInputProps {
  onSearchChange: (text: string) => void;
  className?: string;
}

/** Hears what is searched for once typing pauses. */
export const GatheringAdminSearchInput = ({
  onSearchChange,
  className,
}: GatheringAdminSearchInputProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringAdminSearchInput" });
  return (
    <TextField
      type="search"
      name="search"
      autoComplete="off"
      placeholder={t("placeholder")}
      aria-label={t("placeholder")}
      decoratorLeft={
        <KitIcon name="SearchOutline" size={16} className="shrink-0 text-neutral-medium" />
      }
      debounceDelay={300}
      className={className}
      onChange={({ target }) => onSearchChange(target.value)}
    />
  );
};
