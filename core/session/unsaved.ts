import { useEffect } from "react";

let unsaved = 0;

/** Counts what the page holds of a person's work, so that the end of a session doesn't take it away. */
export const useUnsaved = (isUnsaved: boolean) =>
  useEffect(() => {
    if (!isUnsaved) return undefined;
    unsaved += 1;
    return () => {
      unsaved -= 1;
    };
  }, [isUnsaved]);

export const hasUnsaved = () => unsaved > 0;
