import { useElementScrollRestoration, useRouterState } from "@tanstack/react-router";
import { useEffect, useEffectEvent } from "react";

const patience = 10_000;
/** What still comes above the place would push it away. */
const settling = 1000;
const signsOfUse = ["wheel", "touchstart", "pointerdown", "keydown"];

/** Scrolls on as the page grows, until the place is reached and rests, or the person takes over. */
const scrollTowards = (top: number) => {
  const stop = () => {
    growth.disconnect();
    clearTimeout(timer);
    for (const sign of signsOfUse) window.removeEventListener(sign, stop);
  };
  let timer = setTimeout(stop, patience);
  const growth = new ResizeObserver(() => {
    window.scrollTo({ top, behavior: "instant" });
    if (Math.ceil(window.scrollY) < Math.floor(top)) return;
    clearTimeout(timer);
    timer = setTimeout(stop, settling);
  });
  for (const sign of signsOfUse) window.addEventListener(sign, stop, { passive: true });
  growth.observe(document.body);
  return stop;
};

/**
 * Leads back to where the person was on a page, after Back or a reload. The router does it once, when
 * a page that still waits for its data may be too short.
 */
export const LastPlace = () => {
  const visit = useRouterState({ select: (state) => state.resolvedLocation?.state.__TSR_key });
  const place = useElementScrollRestoration({ getElement: () => window });
  const goThere = useEffectEvent(() => (place?.scrollY ? scrollTowards(place.scrollY) : undefined));
  useEffect(() => (visit ? goThere() : undefined), [visit]);
  return null;
};
