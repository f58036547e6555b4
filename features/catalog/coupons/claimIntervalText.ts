import { humanizeDuration } from "../../../core/dates/durations";

/** How long a code is good, in words; `claimInterval` is in minutes. */
export const claimIntervalText = (claimInterval: number | null | undefined): string => {
  if (!claimInterval) return "24h";
  const hours = Math.floor(claimInterval / 60);
  return hours <= 72
    ? humanizeDuration({ hours })
    : humanizeDuration({ days: Math.floor(hours / 24) }, "days");
};
