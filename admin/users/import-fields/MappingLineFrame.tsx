import type { ReactNode } from "react";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface MappingLineFrameProps {
  /** What is filled. */
  field: ReactNode;
  /** Where it comes from. */
  column: ReactNode;
  action?: ReactNode;
}

/** One field on the left, its column on the right; one above the other where there is little room. */
export const MappingLineFrame = ({ field, column, action }: MappingLineFrameProps) => (
  <li className="grid grid-cols-[minmax(0,1fr)_2.5rem] items-start gap-x-2 gap-y-2 py-4 first:pt-0 lg:first:pt-4 lg:grid-cols-[minmax(0,2fr)_1.5rem_minmax(0,3fr)_2.5rem] lg:gap-x-4">
    <div className="flex min-h-11 flex-wrap items-center gap-2 *:max-w-full">{field}</div>
    <span className="hidden h-11 items-center text-neutral-medium lg:flex">
      <KitIcon name="ArrowRightOutline" size={20} />
    </span>
    <div className="flex min-w-0 max-lg:col-span-2 max-lg:row-start-2">{column}</div>
    <div className="flex h-11 items-center">{action}</div>
  </li>
);
