/*
 * A switch that asks for the person's position and hands the coordinates to onPosition, or calls
 * onSwitchOff when turned off. Whether it is on is the parent's to say through isActive, so the
 * parent has to turn the coordinates into a search for the switch to stay on.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { Loader } from "../../../ui/controls/Loader";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { useLocate } from "../user-position/useLocate";

interface CatalogProvincesComboboxProps {
  isActive: boolean;
  onPosition: (coords: GeolocationCoordinates) => void;
  onSwitchOff: () => void;
}

/** The switch that searches around the person. */
export const CatalogProvincesCombobox = ({
  isActive,
  onPosition,
  onSwitchOff,
}: CatalogProvincesComboboxProps) => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  const switchId = useId();
  const { isLocating, locate } = useLocate();
  const texts = "components.Geo.CatalogProvincesCombobox";

  // A failure calls neither of the parent's callbacks: isActive stays as it was, and the switch
  // goes back to off once isLocating is false again.
  const searchAround = () =>
    locate({
      onFound: (coords) => {
        // Tracked when a position is found, not when the switch is pressed.
        track("u_catalog_aroundme-button_click");
        onPosition(coords);
      },
      onFailed: () => toast.error(t(`${texts}.error`)),
    });

  // While the position is being looked for, the switch already shows as on, and is disabled so
  // that no second request starts from it.
  return (
    <div className="flex flex-col gap-1">
      <div className="flex items-center gap-2">
        <KitIcon name="TargetOutline" size={20} />
        <label htmlFor={switchId} className="flex-1 cursor-pointer py-1 text-body font-semibold">
          {t(`${texts}.aroundMe`)}
        </label>
        {isLocating && <Loader size="small" />}
        <Toggle
          id={switchId}
          size="small"
          checked={isActive || isLocating}
          disabled={isLocating}
          onChange={(event) => {
            if (event.target.checked) void searchAround();
            else onSwitchOff();
          }}
        />
      </div>
      <Text type="caption" className="text-neutral-medium">
        {t(`${texts}.hint`)}
      </Text>
    </div>
  );
};
