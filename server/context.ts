import type { Backend } from "./backend";
import type { Database } from "./database";
import type { CompanyRecord, UserRecord } from "./people/records";

/** What a resolver knows about the request. Access is checked before a resolver runs. */
export interface Context {
  db: Database;
  viewer: UserRecord | null;
  company: CompanyRecord | null;
  /** The viewer administers `company`. */
  isAdmin: boolean;
  /** The viewer's access to `company` is suspended. */
  isSuspended: boolean;
  /** The request asks for the company's view and the viewer may have it. */
  adminMode: boolean;
  language: "fr" | "en";
  /** Where the viewer's device says it is. */
  position: { latitude: number; longitude: number } | null;
  /** The server's clock, which people trying the application can move. */
  now: () => Date;
  /** Does something that an outside service takes a while for: after seconds, or at once in tests. */
  later: (ms: number, job: () => void | Promise<void>) => void;
  /** Does something on a date. */
  at: (moment: Date, job: () => void | Promise<void>) => void;
  uploads: Backend["uploads"];
  outbox: Backend["outbox"];
  /** For the links of mails. */
  tokens: Backend["tokens"];
  origin: string;
  /** Ends the session that the request came with. */
  signOut: () => void;
  /** Ends the viewer's sessions on all other devices. */
  signOutElsewhere: () => void;
  loginAttempts: Backend["loginAttempts"];
}
