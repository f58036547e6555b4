import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface InfoTipProps {
  /** What it explains. */
  title: string;
  text: string;
  id?: string;
  className?: string;
}

/** Tells what a figure counts. */
export const InfoTip = ({ title, text, id, className = "" }: InfoTipProps) => (
  <Tooltip
    {...(id && { id })}
    label={text}
    placement="top"
    opensAtPress
    className={`shrink-0 ${className}`}
  >
    <button
      type="button"
      aria-label={title}
      className="grid size-6 place-items-center text-neutral-medium"
    >
      <KitIcon name="InfoCircleOutline" size={16} />
    </button>
  </Tooltip>
);
