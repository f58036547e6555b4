import type { ReactNode } from "react";
import { useRowsAtOnce } from "./useRowsAtOnce";

/**
 * Draws its children right after what stands above them, which a phone shows alone until it is scrolled.
 * Their room keeps what follows out of sight.
 */
export const BelowFold = ({ children }: { children: ReactNode }) =>
  useRowsAtOnce(1, 0) ? children : <div className="col-span-full h-dvh" />;
