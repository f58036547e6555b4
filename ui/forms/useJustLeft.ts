import { useEffect, useRef, useState, type KeyboardEvent } from "react";

/**
 * Tells of a field that was just left: what is wrong then is read out. The next key or press ends
 * that, so that nothing speaks while somebody types in another field; so does sending the form,
 * which leads to the first wrong field by itself.
 */
export const useJustLeft = (isSubmitting: boolean, submitCount: number) => {
  const [leftAt, setLeftAt] = useState<number>();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (leftAt === undefined) return undefined;
    const listeners = new AbortController();
    for (const type of ["keydown", "mousedown"])
      window.addEventListener(type, () => setLeftAt(undefined), {
        capture: true,
        signal: listeners.signal,
      });
    return () => listeners.abort();
  }, [leftAt]);

  return {
    isJustLeft: !isSubmitting && leftAt === submitCount,
    handlers: {
      onBlur: () => {
        // Enter has led on to another wrong field, which is read out itself.
        setLeftAt(undefined);
        leaving.current = setTimeout(() => setLeftAt(submitCount));
      },
      // The focus went to another part of the field, such as its calendar.
      onFocus: () => clearTimeout(leaving.current),
      // The field may be the first wrong one itself: nothing is read out when the focus stays in it.
      onKeyDown: ({ key }: KeyboardEvent) => key === "Enter" && setLeftAt(submitCount + 1),
    },
  };
};
