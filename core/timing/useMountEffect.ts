import { useEffect, useRef, type EffectCallback } from "react";

/** Runs once when the caller first shows, and its clean-up when the caller goes. */
export const useMountEffect = (effect: EffectCallback) => {
  const first = useRef(effect);
  useEffect(() => first.current(), []);
};
