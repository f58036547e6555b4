import { useEffectEvent, useId, useLayoutEffect, useRef, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Button, type ButtonProps } from "../controls/Button";
import "./seeMoreCollapsible.css";

interface SeeMoreCollapsibleProps {
  children: ReactNode;
  /** A new value makes a new block. */
  childKey?: string;
  /** The most it takes while collapsed, as a CSS length. */
  height?: string;
  /** Of the animation, in seconds. */
  duration?: number;
  initialState?: "collapsed" | "expanded";
  labelClosed?: ReactNode;
  labelExpanded?: ReactNode;
  buttonProps?: ButtonProps;
  /** Called when the person asks for the rest. */
  onExpand?: () => void;
  className?: string;
}

/** The beginning of a long content, with a button for the rest when there is more. */
export const SeeMoreCollapsible = ({
  children,
  childKey,
  height = "80px",
  duration = 0.3,
  initialState = "collapsed",
  labelClosed,
  labelExpanded,
  buttonProps,
  onExpand,
  className,
}: SeeMoreCollapsibleProps) => {
  const { t } = useTranslation("common");
  const id = useId();
  const block = useRef<HTMLDivElement>(null);
  const [expanded, setExpanded] = useState(initialState === "expanded");
  const [contentHeight, setContentHeight] = useState<number>();
  const [overflowed, setOverflowed] = useState(expanded);

  const measure = useEffectEvent((full: number, shown: number) => {
    setContentHeight(full);
    if (!expanded) setOverflowed(full > shown + 1);
  });
  // Before the first paint, as the button moves what follows.
  useLayoutEffect(() => {
    const content = block.current?.firstElementChild;
    if (!content) return undefined;
    const read = () => measure(content.scrollHeight, content.parentElement!.clientHeight);
    read();
    // Pictures and late fonts make the content longer than it was at first.
    const observer = new ResizeObserver(read);
    observer.observe(content);
    return () => observer.disconnect();
  }, [childKey]);

  return (
    <>
      <div
        key={childKey}
        ref={block}
        id={id}
        className={cn("see-more", overflowed && !expanded && "see-more--cut", className)}
        style={{
          maxHeight: expanded ? (contentHeight ?? "none") : height,
          transitionDuration: `${duration}s`,
        }}
        // A link that was clipped away must be seen when the keyboard reaches it.
        onFocus={() => overflowed && setExpanded(true)}
      >
        <div className="flow-root">{children}</div>
      </div>
      {overflowed && (
        <Button
          aria-expanded={expanded}
          aria-controls={id}
          {...buttonProps}
          className={cn("mt-2", buttonProps?.className)}
          onClick={() => {
            setExpanded(!expanded);
            if (!expanded) onExpand?.();
          }}
        >
          {expanded
            ? (labelExpanded ?? t("common:buttons.seeLess"))
            : (labelClosed ?? t("common:buttons.seeAll"))}
        </Button>
      )}
    </>
  );
};
