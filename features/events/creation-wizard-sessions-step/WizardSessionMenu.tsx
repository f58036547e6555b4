/*
 * Offers the actions on a session in a dropdown menu, with an entry for each handler that is
 * passed. The menu decides nothing itself: a selected entry calls its handler, and the caller does
 * the rest.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { KitIcon } from "../../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";

/**
 * Leaving a handler out is how a caller hides its entry.
 */
export interface SessionActions {
  onUpdateClick?: () => void;
  onRemoveClick?: () => void;
  onDuplicateClick?: () => void;
}

export const WizardSessionMenu = ({
  onUpdateClick,
  onRemoveClick,
  onDuplicateClick,
}: SessionActions) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringSessionsFormCard.buttons",
  });
  // Avoids a button that opens an empty menu. The return has to stay below useTranslation, since
  // hooks must run in the same order on each render.
  if (!onUpdateClick && !onRemoveClick && !onDuplicateClick) return null;
  // On narrow screens the label is hidden from view only, so the button keeps its name for screen
  // readers.
  return (
    <DropdownMenu>
      <DropdownMenuTrigger
        render={
          <Button
            variant="stroke"
            color="neutral"
            size="small"
            iconLeft="GearOutline"
            iconRight="ChevronDownOutline"
          />
        }
      >
        <span className="max-sm:sr-only">{t("params")}</span>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end" className="w-76">
        {onDuplicateClick && (
          <DropdownMenuItem onSelect={onDuplicateClick}>
            <KitIcon name="FileDuplicateOutline" />
            {t("duplicate")}
          </DropdownMenuItem>
        )}
        {onUpdateClick && (
          <DropdownMenuItem onSelect={onUpdateClick}>
            <KitIcon name="EditOutline" />
            {t("update")}
          </DropdownMenuItem>
        )}
        {onRemoveClick && (
          <DropdownMenuItem onSelect={onRemoveClick} className="text-error">
            <KitIcon name="TrashOutline" />
            {t("delete")}
          </DropdownMenuItem>
        )}
      </DropdownMenuContent>
    </DropdownMenu>
  );
};
