import { useRouter } from "@tanstack/react-router";
import { useEffect, useState } from "react";

/** How long after the first press the second of a double press may come, in ms. */
const doublePress = 500;

/**
 * Whoever presses twice means one press. When the first has led to another page, the second would hit
 * what that page has in the same place, such as a phone's tab bar: this takes it instead.
 */
export const PressShield = () => {
  const router = useRouter();
  const [place, setPlace] = useState<{ left: number; top: number }>();

  useEffect(() => {
    let press = { left: 0, top: 0, endsAt: 0 };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const remember = ({ clientX, clientY, detail, timeStamp }: MouseEvent) => {
      // Keys press without a place.
      if (detail) press = { left: clientX, top: clientY, endsAt: timeStamp + doublePress };
    };
    document.addEventListener("click", remember, true);
    const unsubscribe = router.subscribe("onBeforeLoad", ({ pathChanged }) => {
      const { endsAt, left, top } = press;
      const rest = endsAt - performance.now();
      if (!pathChanged || rest <= 0) return;
      setPlace({ left, top });
      clearTimeout(timer);
      timer = setTimeout(() => setPlace(undefined), rest);
    });
    return () => {
      document.removeEventListener("click", remember, true);
      unsubscribe();
      clearTimeout(timer);
    };
  }, [router]);

  return place && <div aria-hidden className="fixed z-[1000] -m-6 size-12" style={place} />;
};
