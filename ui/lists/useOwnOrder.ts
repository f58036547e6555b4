import { useRef, useState } from "react";

/**
 * A list as it was just put in order by hand, until the server says the same. Changes are sent one
 * after the other, as they would else arrive in another order, and the list is read once after them.
 */
export const useOwnOrder = <Item>(refresh: () => Promise<unknown>) => {
  const [own, setOwn] = useState<readonly Item[]>();
  const waiting = useRef(0);
  const latest = useRef<Promise<void>>(Promise.resolve());

  /** Takes a change that tells whether it was saved, and settles when it is read again. */
  const send = (change: () => Promise<boolean>): Promise<void> => {
    waiting.current += 1;
    latest.current = latest.current.then(async () => {
      const isSaved = await change();
      waiting.current -= 1;
      if (waiting.current > 0) return;
      const isRead = await refresh().then(
        () => true,
        () => false,
      );
      // Saved, but not read again: the own order is the newest there is.
      if (waiting.current === 0 && (isRead || !isSaved)) setOwn(undefined);
    });
    return latest.current;
  };

  return { own, setOwn, send };
};
