/** Whether the person has asked their device for less movement. Styles know it by themselves. */
export const prefersStillness = (): boolean =>
  matchMedia("(prefers-reduced-motion: reduce)").matches;

/** How a script scrolls: browsers glide for a script whatever the person has asked for. */
export const scrollBehavior = (): ScrollBehavior => (prefersStillness() ? "instant" : "smooth");
