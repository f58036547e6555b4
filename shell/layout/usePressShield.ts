import { useRouter } from "@tanstack/react-router";
import { useEffect } from "react";
import { coverPress } from "../../ui/coverOnLeave";

/** How long after the first press the second of a double press may come, in ms. */
const doublePress = 500;

/**
 * Whoever presses twice means one press. When the first has led to another page, the second would hit
 * what that page has in the same place, such as a phone's tab bar: its place is covered instead.
 */
export const usePressShield = () => {
  const router = useRouter();

  useEffect(() => {
    let last: MouseEvent | undefined;
    const remember = (event: MouseEvent) => {
      last = event;
    };
    document.addEventListener("click", remember, true);
    const unsubscribe = router.subscribe("onBeforeLoad", ({ pathChanged }) => {
      if (!pathChanged || !last) return;
      const rest = last.timeStamp + doublePress - performance.now();
      if (rest > 0) coverPress(last, rest);
    });
    return () => {
      document.removeEventListener("click", remember, true);
      unsubscribe();
    };
  }, [router]);
};
