import type { Backend } from "../backend";
import type { Context } from "../context";

/** What selling needs to know; a request's context has it all, and so has the payment page. */
export type Shop = Pick<Context, "db" | "later" | "now" | "uploads">;

/** For work that no person's request starts. */
export const shopOf = ({ db, clock, uploads }: Backend): Shop => ({
  db,
  uploads,
  now: clock.now,
  later: clock.later,
});
