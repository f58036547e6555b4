/*
 * Draws the controls of one sortable row: a grip for dragging and two arrows for single steps. It
 * holds no order itself: an arrow passes its row's index, the step and the click event to onStep,
 * and the list works out the move. The grip has no click handler, as RowDragging finds it by its
 * data-grip attribute.
 */
import type { MouseEvent } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

/** The press of an arrow, which asks for one place up or down. */
export type OnStep = (index: number, step: -1 | 1, press: MouseEvent<HTMLButtonElement>) => void;

interface SortHandleProps {
  index: number;
  /**
   * The number of rows, not the last index: with 5 rows the down arrow is marked at index 4.
   */
  count: number;
  /**
   * Called by a marked arrow too, since aria-disabled stops no click. SortableList ignores a step
   * to a place without an item, such as -1 from index 0.
   */
  onStep: OnStep;
}

const button =
  "grid place-items-center rounded-sm text-neutral-medium hover:bg-neutral-lighter hover:text-neutral-darkest aria-disabled:opacity-30";

export const SortHandle = ({ index, count, onStep }: SortHandleProps) => {
  const { t } = useTranslation("common");
  return (
    <span className="inline-flex shrink-0 items-center gap-0.5">
      <button
        type="button"
        data-grip
        aria-label={t("sortable.drag")}
        className={cn(button, "h-12 w-6 cursor-grab touch-none active:cursor-grabbing")}
      >
        <KitIcon name="GrabMaxOutline" />
      </button>
      <span className="flex flex-col">
        <button
          type="button"
          // Only marked as disabled: the pressed one keeps the focus at an end.
          aria-disabled={index === 0}
          aria-label={t("sortable.moveUp")}
          onClick={(press) => onStep(index, -1, press)}
          className={cn(button, "size-6")}
        >
          <KitIcon name="ChevronUpOutline" size={14} />
        </button>
        <button
          type="button"
          aria-disabled={index === count - 1}
          aria-label={t("sortable.moveDown")}
          onClick={(press) => onStep(index, 1, press)}
          className={cn(button, "size-6")}
        >
          <KitIcon name="ChevronDownOutline" size={14} />
        </button>
      </span>
    </span>
  );
};
