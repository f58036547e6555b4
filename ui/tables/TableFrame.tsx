import { useId, useRef, type FocusEvent, type ReactNode } from "react";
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

/** The browser thinks a part of it enough. A press doesn't move what it is on. */
const showWhole = ({ target }: FocusEvent) => {
  if (target.matches("td *, th *") && target.matches(":focus-visible"))
    target.scrollIntoView({ block: "nearest", inline: "nearest" });
};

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
        onFocus={showWhole}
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
