import { useState } from "react";

export type PanelMode = "accept" | "details" | "reject";

/** What unfolds under a request. It keeps its content while it closes. */
export const useReviewPanel = () => {
  const [mode, setMode] = useState<PanelMode>("details");
  const [isOpen, setIsOpen] = useState(false);
  return {
    mode,
    isOpen,
    open: (next: PanelMode) => {
      setMode(next);
      setIsOpen(true);
    },
    close: () => setIsOpen(false),
  };
};
