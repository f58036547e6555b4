import type { ReactNode } from "react";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface FigureProps {
  label: string;
  /** What exactly is counted. */
  tooltip?: string;
  /** What it counts, where others like it count something else. */
  scope?: string;
  children: ReactNode;
}

/** One number of an overview, large, under its name. */
export const Figure = ({ label, tooltip, scope, children }: FigureProps) => (
  <div className="min-w-0">
    <div className="flex items-center gap-1.5 text-neutral-dark">
      <Text as="h3">{label}</Text>
      {tooltip && (
        <Tooltip label={tooltip} placement="top" opensAtPress className="shrink-0">
          <button type="button" aria-label={label} className="grid size-6 place-items-center">
            <KitIcon name="InfoCircleOutline" className="text-neutral-medium" />
          </button>
        </Tooltip>
      )}
    </div>
    <div className="mt-1 flex min-h-10 flex-wrap items-center gap-x-2 text-2xl leading-tight md:text-[1.75rem] font-bold tabular-nums">
      {children}
    </div>
    {scope && (
      <Text type="caption" className="text-neutral-medium">
        {scope}
      </Text>
    )}
  </div>
);

/** The unit of a large number, beside it. */
export const Unit = ({ children }: { children: ReactNode }) => (
  <span className="text-subtitle font-semibold">{children}</span>
);
