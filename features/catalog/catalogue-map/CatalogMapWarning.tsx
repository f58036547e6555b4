import { useState } from "react";
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { MapOverlay } from "./MapOverlay";

/** Says that there are more points than the map can hold. */
export const CatalogMapWarning = () => {
  const { t } = useTranslation("catalog");
  const [isClosed, setIsClosed] = useState(false);
  const texts = "components.CatalogMapItems";
  if (isClosed) return null;
  return (
    <MapOverlay className="inset-x-0 top-0 flex items-center gap-3 bg-white/95 py-1 pr-1 pl-4 shadow-md">
      <KitIcon name="SearchOutline" size={20} className="shrink-0 max-sm:hidden" />
      <Text type="caption" as="output" className="flex-1">
        {t(`${texts}.warningNotAllResults`)}
      </Text>
      <IconButton
        icon="CrossOutline"
        size="small"
        label={t(`${texts}.closeWarning`)}
        onClick={() => setIsClosed(true)}
      />
    </MapOverlay>
  );
};
