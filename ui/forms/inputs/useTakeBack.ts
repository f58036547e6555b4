import { useState, type KeyboardEvent } from "react";

/** For a field that holds text which can't be read: Escape gives back what stood there before. */
export const useTakeBack = <Value>(
  value: Value | null,
  isUnread: boolean,
  onChange: ((value: Value | null) => void) | undefined,
) => {
  const [before, setBefore] = useState<Value | null>(null);
  return {
    onFocus: () => {
      if (!isUnread) setBefore(value);
    },
    onKeyDown: ({ key }: KeyboardEvent) => {
      if (key === "Escape" && isUnread) onChange?.(before);
    },
  };
};
