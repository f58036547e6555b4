import { useCallback } from "react";
import { loadPage } from "../links/loadPage";
import { useIsHere } from "./useIsHere";

/**
 * Leaves the application for a page, such as a payment. Gives false, and does nothing, when the
 * person has gone elsewhere since the handler began.
 */
export const useLoadPage = () => {
  const isHere = useIsHere();
  return useCallback(
    (address: string, options?: { replace: boolean }): boolean => {
      if (!isHere()) return false;
      loadPage(address, options);
      return true;
    },
    [isHere],
  );
};
