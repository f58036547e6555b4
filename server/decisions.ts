import type { Context } from "./context";

/** What work needs that no person's request starts. */
export type Desk = Pick<Context, "db" | "later" | "now" | "outbox">;

/** An administrator's answer to something that an employee has handed in. */
export interface Decision {
  accept: boolean;
  reason?: string | undefined;
}

/** Decides a record of its domain; false when the id is not one of them. */
export type Decide = (desk: Desk, id: string, decision: Decision) => boolean;
