import type { Metric } from "web-vitals";

/** Measures how the page feels, for whoever wants to know. */
export const reportWebVitals = async (reporter?: (metric: Metric) => void) => {
  if (!reporter) return;
  const { onCLS, onFCP, onFID, onLCP, onTTFB } = await import("web-vitals");
  for (const measure of [onCLS, onFID, onFCP, onLCP, onTTFB]) measure(reporter);
};
