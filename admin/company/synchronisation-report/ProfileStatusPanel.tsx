/*
 * Lets an administrator tick the statuses to filter profiles by. It keeps no selection of its own:
 * the ticks come from the filter prop, and each change hands a whole new array to the parent,
 * which has to pass it back. Its trigger is the same button that stood there before the panel
 * loaded, so the count stays in view.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import {
  Popover,
  PopoverContent,
  PopoverTitle,
  PopoverTrigger,
} from "../../../ui/overlays/Popover";
import { ProfileStatusButton, type ProfileStatusFilterProps } from "./ProfileStatusButton";
import { profileFilterKeys } from "./synchronisationProfileActionFilter";

/**
 * Translation key of each filter, under "status". Every key in profileFilterKeys needs an entry
 * here.
 */
const labels = {
  CREATED: "created",
  UPDATED: "updated",
  DEACTIVATED: "desactivated",
  SKIPPED: "skipped",
};

/** Open from the start: it takes the place of the button that was pressed. */
const ProfileStatusPanel = ({
  filter,
  onFilterChange,
  onFilterReset,
}: ProfileStatusFilterProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationSearchAndFilter",
  });
  // Ticking appends and unticking removes, so the array keeps the order of selection: ["SKIPPED"]
  // with CREATED ticked becomes ["SKIPPED", "CREATED"].
  return (
    <Popover defaultOpen>
      <PopoverTrigger render={<ProfileStatusButton count={filter.length} />} />
      <PopoverContent align="end" className="flex min-w-64 flex-col gap-3">
        <div className="flex items-center justify-between gap-6">
          <PopoverTitle className="text-body font-bold">{t("dropDownTitle")}</PopoverTitle>
          <Button variant="stroke" color="neutral" size="small" onClick={onFilterReset}>
            {t("buttons.reset", { count: filter.length })}
          </Button>
        </div>
        <Divider top={0} bottom={0} />
        {profileFilterKeys.map((key) => (
          <Checkbox
            key={key}
            value={key}
            label={t(`status.${labels[key]}`)}
            checked={filter.includes(key)}
            onCheckedChange={(checked) =>
              onFilterChange(checked ? [...filter, key] : filter.filter((other) => other !== key))
            }
          />
        ))}
      </PopoverContent>
    </Popover>
  );
};

/**
 * The lazy import in ProfileStatusFilter hands over the whole module, so the panel has to be the
 * default export.
 */
export default ProfileStatusPanel;
