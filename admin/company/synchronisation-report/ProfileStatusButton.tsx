/*
 * Holds the button that shows how many statuses are selected, and the props shared by the light
 * trigger and the panel that replaces it.
 */
import { useTranslation } from "react-i18next";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import type { ProfileFilterKey } from "./synchronisationProfileActionFilter";

export interface ProfileStatusFilterProps {
  filter: readonly ProfileFilterKey[];
  onFilterChange: (filter: ProfileFilterKey[]) => void;
  onFilterReset: () => void;
}

/**
 * The remaining props are spread last, so a trigger can add its event handlers and override the
 * defaults.
 */
export const ProfileStatusButton = ({ count, ...props }: ButtonProps & { count: number }) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationSearchAndFilter.buttons",
  });
  return (
    <Button
      variant="stroke"
      color="neutral"
      iconRight="chevronBottom"
      aria-haspopup="dialog"
      {...props}
    >
      {t("statusCount", { count })}
    </Button>
  );
};
