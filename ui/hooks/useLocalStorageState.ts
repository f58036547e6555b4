import { useCallback, useState } from "react";

type Update<Value> = (previous: Value) => Value;

const read = <Value>(key: string, fallback: Value): Value => {
  try {
    const stored = localStorage.getItem(key);
    return stored === null ? fallback : (JSON.parse(stored) as Value);
  } catch {
    // Not ours, or the browser keeps nothing.
    return fallback;
  }
};

/** A value that this browser keeps. What is stored may be old: its reader checks what it needs. */
export const useLocalStorageState = <Value>(key: string, defaultValue: Value) => {
  const [value, setValue] = useState(() => read(key, defaultValue));
  const store = useCallback(
    (change: Value | Update<Value>) =>
      setValue((previous) => {
        const next = typeof change === "function" ? (change as Update<Value>)(previous) : change;
        try {
          localStorage.setItem(key, JSON.stringify(next));
        } catch {
          // It then lasts as long as the page.
        }
        return next;
      }),
    [key],
  );
  return [value, store] as const;
};
