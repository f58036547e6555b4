import { useEffect, useState } from "react";

/** Follows a flag, but turns true only once it has held for a while. */
export const useDelayed = (flag: boolean, delay: number): boolean => {
  const [hasHeld, setHasHeld] = useState(false);
  useEffect(() => {
    if (!flag || !delay) return undefined;
    const timer = setTimeout(() => setHasHeld(true), delay);
    return () => {
      clearTimeout(timer);
      setHasHeld(false);
    };
  }, [flag, delay]);
  return flag && (!delay || hasHeld);
};
