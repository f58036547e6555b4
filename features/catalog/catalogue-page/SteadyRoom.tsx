import { useLayoutEffect, useRef, type ReactNode } from "react";
import { useMountEffect } from "../../../core/timing/useMountEffect";

/**
 * Room above the list of a sheet that changes with what is pressed there. The sheet scrolls along, so
 * that the list stays under the finger; room that scrolling can't give back stays empty.
 */
export const SteadyRoom = ({ children }: { children: ReactNode }) => {
  const element = useRef<HTMLDivElement>(null);
  const height = useRef<number>(undefined);

  useLayoutEffect(() => {
    const room = element.current;
    const sheet = room?.closest<HTMLElement>(".bottom-drawer__body");
    if (!room || !sheet) return;
    // The browser's own way does nothing at the top of the sheet, and would come on top elsewhere.
    sheet.style.overflowAnchor = "none";
    const end = () => room.getBoundingClientRect().bottom;
    if (height.current !== undefined) {
      // A sheet that isn't full grows upwards: only where the room ended tells how far the list went.
      room.style.height = `${height.current}px`;
      const before = end();
      const { scrollTop } = sheet;
      room.style.height = "";
      room.style.minHeight = `${Math.max(height.current - scrollTop, 0)}px`;
      const moved = end() - before;
      // Where the sheet has become too short, it has scrolled by itself.
      sheet.scrollTop += moved;
    }
    height.current = room.offsetHeight;
  });

  // A phone that is turned gives it another height, too.
  useMountEffect(() => {
    const observer = new ResizeObserver(() => {
      height.current = element.current?.offsetHeight;
    });
    observer.observe(element.current!);
    return () => observer.disconnect();
  });

  return (
    <div ref={element} className="flow-root">
      {children}
    </div>
  );
};
