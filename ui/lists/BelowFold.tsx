import type { ReactNode } from "react";
import { useRowsAtOnce } from "./useRowsAtOnce";
import { useSeen } from "./useSeen";

/** A phone's tab bar covers that much, in px. */
const covered = 56;

/**
 * Draws its children right after what stands above them, which a phone shows alone until it is scrolled.
 * Their room keeps what follows out of sight. Whoever scrolls there sooner waits for nothing else.
 */
export const BelowFold = ({ children }: { children: ReactNode }) => {
  const isNext = useRowsAtOnce(1, 0) > 0;
  const { place, isSeen } = useSeen(-covered);
  return isNext || isSeen ? children : <div ref={place} className="col-span-full h-dvh" />;
};
