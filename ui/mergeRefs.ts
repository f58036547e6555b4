import type { Ref, RefCallback } from "react";

/** Gives one element to several references, such as a component's own and its caller's. */
export const mergeRefs =
  <T>(...refs: (Ref<T> | undefined)[]): RefCallback<T> =>
  (element) => {
    const cleanups = refs.map((ref) => {
      if (typeof ref !== "function") {
        if (ref) ref.current = element;
        return () => ref && (ref.current = null);
      }
      const cleanup = ref(element);
      return typeof cleanup === "function" ? cleanup : () => ref(null);
    });
    return () => {
      for (const cleanup of cleanups) cleanup();
    };
  };
