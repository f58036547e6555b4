import { useCallback, useRef } from "react";
import { useMountEffect } from "./useMountEffect";

/** Tells a handler that has waited for an answer whether the component that began it still shows. */
export const useIsShown = (): (() => boolean) => {
  const isShown = useRef(false);
  useMountEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  });
  return useCallback(() => isShown.current, []);
};
