import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

interface SortHandleProps {
  index: number;
  count: number;
  disabled: boolean;
  onMove: (from: number, to: number) => void;
  gripRef?: Ref<HTMLButtonElement>;
}

const button =
  "grid place-items-center rounded-sm text-neutral-medium hover:bg-neutral-lighter hover:text-neutral-darkest aria-disabled:opacity-30";

export const SortHandle = ({ index, count, disabled, onMove, gripRef }: SortHandleProps) => {
  const { t } = useTranslation("common");
  // Only marked as disabled: the pressed one keeps the focus while a move is saved, and at an end.
  const cannotRise = disabled || index === 0;
  const cannotSink = disabled || index === count - 1;
  return (
    <span className="inline-flex shrink-0 items-center gap-0.5">
      <button
        ref={gripRef}
        type="button"
        aria-disabled={disabled}
        aria-label={t("sortable.drag")}
        className={cn(button, "h-12 w-6 cursor-grab touch-none active:cursor-grabbing")}
      >
        <KitIcon name="GrabMaxOutline" />
      </button>
      <span className="flex flex-col">
        <button
          type="button"
          aria-disabled={cannotRise}
          aria-label={t("sortable.moveUp")}
          onClick={() => cannotRise || onMove(index, index - 1)}
          className={cn(button, "size-6")}
        >
          <KitIcon name="ChevronUpOutline" size={14} />
        </button>
        <button
          type="button"
          aria-disabled={cannotSink}
          aria-label={t("sortable.moveDown")}
          onClick={() => cannotSink || onMove(index, index + 1)}
          className={cn(button, "size-6")}
        >
          <KitIcon name="ChevronDownOutline" size={14} />
        </button>
      </span>
    </span>
  );
};
