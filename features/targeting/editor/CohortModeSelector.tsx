/*
 * Shows the audience modes as a toggle group and reports the one chosen. The caller's modes only
 * narrow the choice: filtering allModes by them fixes the order and removes duplicates.
 */
import { useTranslation } from "react-i18next";
import { ToggleGroup } from "../../../ui/controls/ToggleGroup";
import { CohortMode } from "../audience/cohortUserValue";

interface CohortModeSelectorProps {
  activeMode: CohortMode;
  onModeChange: (mode: CohortMode) => void;
  modes?: readonly CohortMode[] | undefined;
  disabled?: boolean;
}

const allModes = Object.values(CohortMode);
/**
 * Last part of each translation key; SELECT is read from "modes.manual".
 */
const texts = { ALL: "all", FILTER: "filter", SELECT: "manual" } as const;

/** Everyone, by criteria, or by hand; always in that order. */
export const CohortModeSelector = ({
  activeMode,
  onModeChange,
  modes = allModes,
  disabled = false,
}: CohortModeSelectorProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: "components.cohortModeSelector" });
  const offered = allModes.filter((mode) => modes.includes(mode));
  return (
    <ToggleGroup
      fluid
      size="medium"
      aria-label={t("label")}
      options={offered.map((mode) => ({ value: mode, label: t(`modes.${texts[mode]}`), disabled }))}
      value={activeMode}
      onChange={(chosen) => {
        // Finding the choice among the offered modes gives it the CohortMode type, and a value
        // that is not offered ends here without calling onModeChange.
        const mode = offered.find((one) => one === chosen);
        if (mode) onModeChange(mode);
      }}
      disabled={disabled}
    />
  );
};
