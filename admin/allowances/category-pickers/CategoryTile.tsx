/*
 * Draws one category as a toggle button, an icon box above a name, and a placeholder of the same
 * width for the time before the categories are known. The tile holds no state: the parent says
 * whether it is checked and hears of a press through the callback, so a press changes nothing
 * until the parent renders it again.
 */
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import type { CategoryItemFragment } from "./CategoryTile.generated";

interface CategoryTileProps {
  category: CategoryItemFragment;
  checked?: boolean;
  onClick: () => void;
}

/**
 * The image has an empty alt because the name below already labels the button. The checked state
 * reaches assistive technology through aria-pressed, not through the cross.
 */
export const CategoryTile = ({ category, checked = false, onClick }: CategoryTileProps) => (
  <button
    type="button"
    aria-pressed={checked}
    onClick={onClick}
    className="group flex w-27 flex-col items-center gap-2 rounded-xl text-center"
  >
    <span
      className={cn(
        "relative grid h-27 w-full place-items-center rounded-xl border-2 border-transparent transition-colors",
        checked
          ? "border-primary bg-primary-lightest"
          : "bg-neutral-lightest group-hover:bg-neutral-lighter",
      )}
    >
      {category.iconUrl && <img src={category.iconUrl} alt="" width={44} height={44} />}
      {checked && (
        <span className="absolute top-2 right-2 grid size-5 place-items-center rounded-full bg-white shadow-sm">
          <KitIcon name="Cross12Outline" size={12} />
        </span>
      )}
    </span>
    <span className="line-clamp-2 text-caption font-medium">{category.name}</span>
  </button>
);

export const CategoryTileSkeleton = () => (
  <div className="flex w-27 flex-col items-center gap-2">
    <Skeleton className="block h-27 w-full rounded-xl" />
    <Skeleton className="block h-4 w-19" />
  </div>
);
