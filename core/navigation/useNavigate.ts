import { useNavigate as useRouterNavigate, type UseNavigateResult } from "@tanstack/react-router";
import { useCallback } from "react";
import { useIsHere } from "./useIsHere";

/**
 * The router's `navigate` for screens. After an answer that comes late it does nothing when the
 * person has gone elsewhere meanwhile. It is a new function on each page: effects call it through
 * `useEffectEvent`, so that they don't run again.
 */
export const useNavigate = (): UseNavigateResult<string> => {
  const navigate = useRouterNavigate();
  const isHere = useIsHere();
  return useCallback(
    (options) => (isHere() ? navigate(options) : Promise.resolve()),
    [isHere, navigate],
  );
};
