import type { Domain } from "../domain";

/** Events, their sessions, tickets and registrations. */
export const events: Domain = {};
