import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";

/** Final is the recap as the funnel's last screen: only its own buttons lead away from it. */
export type DrawerMode = "closed" | "final" | "open";

export interface DrawerCause {
  /** As the address has it. */
  step: number | undefined;
  isDrawerOpen: boolean;
  subvention: SubventionFragment | undefined;
}

/** What becomes of the recap when the address or the allowance has changed. */
export const nextDrawerMode = (mode: DrawerMode, before: DrawerCause, now: DrawerCause) => {
  let next = mode;
  if (before.step !== now.step) next = "closed";
  if (!before.isDrawerOpen && now.isDrawerOpen) next = "open";
  if (now.subvention && before.subvention !== now.subvention) {
    if (now.subvention.state === "CONFIRMED") next = "final";
    else if (now.isDrawerOpen) next = "open";
  }
  return next;
};
