import { Button } from "../../../ui/controls/Button";
import type { AdvantageCardsFilter } from "./advantageCardsFilters";

interface AdvantageCardsFilterChipProps {
  state: AdvantageCardsFilter;
  text: string;
  currentFilter: AdvantageCardsFilter;
  disabled?: boolean;
  onChange?: (state: AdvantageCardsFilter) => void;
}

export const AdvantageCardsFilterChip = ({
  state,
  text,
  currentFilter,
  disabled = false,
  onChange,
}: AdvantageCardsFilterChipProps) => {
  const isCurrent = state === currentFilter;
  return (
    <Button
      size="small"
      color={isCurrent ? "primary" : "neutral"}
      aria-pressed={isCurrent}
      disabled={disabled}
      onClick={() => onChange?.(state)}
    >
      {text}
    </Button>
  );
};
