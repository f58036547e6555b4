/*
 * Takes a synchronisation from WAITING through ACTIVE to COMPLETED, or to FAILED when it is broken
 * off. synchronise inserts the record and schedules run, which schedules the actual work in turn.
 * No timer is ever cancelled: each step looks the record up again and stops if its status has
 * changed. At most one synchronisation is open on a connector, a rule that synchronise enforces
 * and keepWeekly checks beforehand.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../context";
import type { Decide } from "../decisions";
import { ApiError } from "../errors";
import { handleProfiles } from "./handleProfiles";
import type { ConnectorRecord, SynchronisationRecord } from "./records";

type Desk = Pick<Context, "db" | "later" | "now">;

const waitingTime = 3000;
const runningTime = 6000;
const week = 7 * 24 * 60 * 60 * 1000;

export const nextWeek = (now: Date) => new Date(now.getTime() + week).toISOString();

const isOpen = ({ status }: SynchronisationRecord) => status === "WAITING" || status === "ACTIVE";

const openOf = ({ db }: Pick<Desk, "db">, connectorId: string) =>
  db.synchronisations.find((one) => one.connectorId === connectorId && isOpen(one));

/** It may have been broken off, or gone with its connector. */
const stillIn = ({ db }: Desk, id: string, status: SynchronisationRecord["status"]) =>
  db.synchronisations.get(id)?.status === status;

/**
 * Sets the end time for completed and failed runs alike.
 */
const end = (desk: Desk, id: string, result: Partial<SynchronisationRecord>) =>
  desk.db.synchronisations.update(id, { ...result, endedAt: desk.now().toISOString() });

const run = (desk: Desk, id: string) => {
  // Three seconds have passed since the record was made, so it may have failed or been deleted
  // with its connector.
  if (!stillIn(desk, id, "WAITING")) return;
  desk.db.synchronisations.update(id, { status: "ACTIVE", startedAt: desk.now().toISOString() });
  desk.later(runningTime, () => {
    if (!stillIn(desk, id, "ACTIVE")) return;
    const connector = desk.db.connectors.get(desk.db.synchronisations.get(id)?.connectorId);
    // handleProfiles does its work before end writes the result, so it still sees this run as
    // active, with an empty handled list. People change in this step and not earlier, which is why
    // breaking off needs no undoing.
    if (connector) end(desk, id, { status: "COMPLETED", handled: handleProfiles(desk, connector) });
  });
};

export const synchronise = (desk: Desk, connector: ConnectorRecord): SynchronisationRecord => {
  const { db, now, later } = desk;
  if (openOf(desk, connector.id))
    throw new ApiError("user-integration/job-already-running-on-connector", "One runs already");
  // The record must be stored before later is called, since run finds it by id.
  const record = db.synchronisations.insert({
    __typename: "UserIntegrationSynchronisation",
    id: randomUUID(),
    companyId: connector.companyId,
    connectorId: connector.id,
    status: "WAITING",
    failureCode: null,
    createdAt: now().toISOString(),
    startedAt: null,
    endedAt: null,
    handled: [],
  });
  // Moves the date when a run starts, not when it ends, and for manual starts too. A run that
  // fails is therefore not repeated before the week is over.
  db.connectors.update(connector.id, { nextSynchronisationDate: nextWeek(now()) });
  later(waitingTime, () => run(desk, record.id));
  return record;
};

/** The weekly synchronisation begins when somebody looks after its date: nobody sees the difference. */
export const keepWeekly = (desk: Desk, connector: ConnectorRecord): ConnectorRecord => {
  const isDue = new Date(connector.nextSynchronisationDate) <= desk.now();
  // Checks for an open run first, because synchronise would throw and make a mere query fail.
  // However many weeks were missed, one run starts and the next is due a week from now.
  if (isDue && !openOf(desk, connector.id)) synchronise(desk, connector);
  return connector;
};

/** Breaks off what runs on a connector, with a code as its reason. */
export const breakOff: Decide = (desk, id, { accept, reason = null }) => {
  if (!desk.db.connectors.get(id)) return false;
  const open = openOf(desk, id);
  if (open && !accept) end(desk, open.id, { status: "FAILED", failureCode: reason });
  return true;
};
