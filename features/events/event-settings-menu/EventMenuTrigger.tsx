import { useTranslation } from "react-i18next";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import type { GatheringAdminSettingsButtonFragment } from "./EventSettingsMenu.generated";

export interface EventMenuProps {
  gathering: GatheringAdminSettingsButtonFragment;
  /** Whether one can register now, so that the front page may show it. */
  isOpen: boolean;
  onCancel: () => void;
  onToggleHighlight: () => void;
  onLimitGuests: () => void;
  onLimitSessions: () => void;
  className?: string | undefined;
}

export const EventMenuTrigger = ({
  gathering: _gathering,
  isOpen: _isOpen,
  onCancel: _onCancel,
  onToggleHighlight: _onToggleHighlight,
  onLimitGuests: _onLimitGuests,
  onLimitSessions: _onLimitSessions,
  className,
  ...props
}: Partial<EventMenuProps> & ButtonProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSettingsButton",
  });
  return (
    <Button
      variant="stroke"
      color="neutral"
      iconLeft="GearOutline"
      iconRight="ChevronDownOutline"
      aria-haspopup="menu"
      className={className}
      {...props}
    >
      {t("label")}
    </Button>
  );
};
