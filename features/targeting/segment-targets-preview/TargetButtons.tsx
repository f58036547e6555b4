/*
 * Shows up to two toggle buttons for one person and reports presses to the caller, which changes
 * the lists. The selection type decides which buttons exist: with ALL there is nobody to add, and
 * with MANUAL nobody is in unless included. The reason decides how they look and whether they can
 * be pressed.
 */
import { useTranslation } from "react-i18next";
import type {
  UserSegmentPreviewReason,
  UserSegmentSelectionType,
} from "../../../core/graphql/types.generated";
import { IconButton } from "../../../ui/controls/IconButton";

interface TargetButtonsProps {
  name: string;
  reason: UserSegmentPreviewReason;
  selectionType: UserSegmentSelectionType;
  onInclude: () => void;
  onExclude: () => void;
}

/** Takes one person into the segment or out of it; a filled button tells where the person is. */
export const TargetButtons = ({
  name,
  reason,
  selectionType,
  onInclude,
  onExclude,
}: TargetButtonsProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentTargetsPreview.table" });
  // MATCHED and NOT_MATCHED do not come from the lists, so the button that tells them is disabled:
  // there is no entry to take back. For INCLUDED the filled check stays enabled, and pressing it
  // takes the person off the list again.
  const isTargeted = reason === "MATCHED" || reason === "INCLUDED";
  return (
    <div className="flex justify-end gap-2">
      {selectionType !== "ALL" && (
        <IconButton
          icon="CheckOutline"
          size="small"
          label={t("include", { name })}
          aria-pressed={isTargeted}
          variant={isTargeted ? "plain" : "stroke"}
          color={reason === "MATCHED" ? "neutral" : "success"}
          disabled={reason === "MATCHED"}
          onClick={onInclude}
        />
      )}
      {selectionType !== "MANUAL" && (
        <IconButton
          icon="CrossOutline"
          size="small"
          label={t("exclude", { name })}
          aria-pressed={!isTargeted}
          variant={isTargeted ? "stroke" : "plain"}
          color={reason === "NOT_MATCHED" ? "neutral" : "danger"}
          disabled={reason === "NOT_MATCHED"}
          onClick={onExclude}
        />
      )}
    </div>
  );
};
