import type { Hono } from "hono";
import type { FindOwner } from "./access/owner";
import type { TypeRules } from "./access/rules";
import type { Backend } from "./backend";
import type { Database } from "./database";
import type { Decide } from "./decisions";
import type { Uploads } from "./files/uploads";
import type { Resolvers } from "./resolvers";

/**
 * One part of the business. Each folder of the backend that keeps data has a `domain.ts` with what it
 * adds, and a `tables.ts` with its tables; `domains.ts` and `database.ts` register them once.
 */
export interface Domain {
  resolvers?: Resolvers[];
  /** Whose the records are that its arguments and input fields name. */
  owners?: Record<string, FindOwner>;
  /** Ids that belong to nobody in particular, or of several kinds that only the resolver tells apart. */
  withoutOwner?: string[];
  /** Who may read the fields of its types. */
  rules?: Record<string, TypeRules>;
  /** REST paths below /api. */
  routes?: Record<string, (backend: Backend) => Hono>;
  /** Decides what employees have handed in, on request of `/dev/control`. */
  decide?: Decide;
  /** Fills its tables; the domains before it in `domains.ts` have filled theirs. */
  seed?: (db: Database, now: Date, uploads: Uploads) => void;
}
