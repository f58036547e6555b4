/*
 * Draws a pill-shaped toggle button with an optional round picture before its label and a cross
 * after it while selected. The caller holds the selection: one callback serves both choosing and
 * removing, and the look changes only with the selected prop.
 */
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import type { ProgressivePictureFragment } from "../../../ui/pictures/ProgressivePicture.generated";

interface SubventionChipProps {
  label: string;
  selected: boolean;
  /** Chooses it, or takes it out again. */
  onClick: () => void;
  image?: ProgressivePictureFragment | null | undefined;
}

/**
 * The full-width limit and the truncated label keep a long name inside its row, while shrink-0
 * stops the picture and the cross from being squeezed.
 */
export const SubventionChip = ({ label, selected, onClick, image }: SubventionChipProps) => (
  <button
    type="button"
    aria-pressed={selected}
    onClick={onClick}
    className={cn(
      "inline-flex h-9 max-w-full items-center gap-2 rounded-full border px-4 text-caption transition-colors",
      selected
        ? "border-primary bg-primary-lightest font-bold text-primary-dark"
        : "border-transparent bg-neutral-lighter hover:bg-neutral-light",
    )}
  >
    {image && (
      <span className="-ml-2 size-6 shrink-0 overflow-hidden rounded-full bg-white">
        <ProgressivePicture picture={image} alt="" preventBlur className="object-contain" />
      </span>
    )}
    <span className="truncate">{label}</span>
    {selected && <KitIcon name="Cross12Outline" size={12} className="shrink-0" />}
  </button>
);
