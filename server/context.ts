import type { Database } from "./database";
import type { CompanyRecord, UserRecord } from "./people/records";

/** What a resolver knows about the request. Access is checked before a resolver runs. */
export interface Context {
  db: Database;
  viewer: UserRecord | null;
  company: CompanyRecord | null;
  /** The request asks for the company's view and the viewer may have it. */
  adminMode: boolean;
  language: "fr" | "en";
  /** The server's clock, which people trying the application can move. */
  now: () => Date;
  origin: string;
}
