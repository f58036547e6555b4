import { useId, useRef, type ReactNode } from "react";
import { cn } from "../cn";
import { useScrollShadow } from "../lists/useScrollShadow";
import "./table.css";

interface TableFrameProps {
  /** Names the table for assistive technology. */
  label: string;
  loading: boolean;
  children: ReactNode;
  className?: string | undefined;
}

/** A table that scrolls inside itself when it is too wide; its first column then stays in sight. */
export const TableFrame = ({ label, loading, children, className }: TableFrameProps) => {
  const frame = useRef<HTMLDivElement>(null);
  const captionId = useId();
  const [{ h: hidden }] = useScrollShadow(frame);
  const isScrollable = hidden.left || hidden.right;

  return (
    <div
      className={cn(
        "table-frame",
        hidden.left && "table-frame--left",
        hidden.right && "table-frame--right",
        className,
      )}
    >
      <div
        ref={frame}
        className="table-frame__scroller"
        // Only what scrolls is worth a stop of the Tab key.
        {...(isScrollable && { tabIndex: 0, role: "region", "aria-labelledby": captionId })}
      >
        <table className="table" aria-busy={loading || undefined}>
          <caption id={captionId} className="sr-only">
            {label}
          </caption>
          {children}
        </table>
      </div>
    </div>
  );
};
