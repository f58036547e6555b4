import { useEffect, useRef, useState } from "react";

const copiedMarkDelay = 2000;

/** Whether something was copied just now; each copy starts the delay again. */
export const useCopiedMark = () => {
  const [copied, setCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const markCopied = () => {
    clearTimeout(timer.current);
    setCopied(true);
    timer.current = setTimeout(() => setCopied(false), copiedMarkDelay);
  };
  return { copied, markCopied };
};
