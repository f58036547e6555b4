import type { ReactNode } from "react";
import { useSeen } from "../../../ui/lists/useSeen";

interface WhenSeenProps {
  /** Kept free until then, in px. */
  height: number;
  children: ReactNode;
}

/** Draws its children, and so runs their queries, once their place has come up to the screen. */
export const WhenSeen = ({ height, children }: WhenSeenProps) => {
  // A little earlier, so that what doesn't fit the place exactly moves nothing in sight.
  const { place, isSeen } = useSeen(160);
  return isSeen ? children : <div ref={place} style={{ height }} />;
};
