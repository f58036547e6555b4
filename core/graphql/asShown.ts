import type { ApolloClient, OperationVariables } from "@apollo/client";
import type { ReactNode } from "react";
import { unlessGone } from "../errors/graphqlErrors";
import { toast } from "../notices/toasts";
import { snapshotOf } from "../values/isSame";
import { ownChangesEnded, told } from "./ownChanges";

/** Nothing was done: it is no longer what the screen showed. The person has been told. */
export class ChangedError extends Error {
  override name = "ChangedError";
}

/** Reads what is about to be acted on as it is stored now; nothing where it is gone. */
export const readStored = async <Data, Variables extends OperationVariables>(
  client: ApolloClient,
  question: ApolloClient.QueryOptions<Data, Variables>,
): Promise<Data | undefined> =>
  (await unlessGone(client.query({ ...question, fetchPolicy: "no-cache" })))?.data;

/** Whether somebody must hear that a thing isn't what their screen shows: once for each change. */
export const isNews = (id: string, stored: unknown, shown: unknown): boolean => {
  const [before, now] = [snapshotOf(shown), snapshotOf(stored)];
  const change = `${before} ${now}`;
  if (now === before || change === told.get(id)) return false;
  told.set(id, change);
  return true;
};

interface Agreement<Thing> {
  id: string;
  shown: Thing;
  /** Reads it anew. What is gone is no change: the action itself is refused, and says so. */
  read: () => Promise<Thing | null | undefined>;
  /** What one agrees to. Stock and likes change by themselves. */
  terms: (thing: Thing) => unknown;
  /** Says what has changed, and that nothing was done. */
  text: ReactNode;
  /** Shows what is stored, where a failure doesn't do so anyway. */
  show?: (stored: Thing) => unknown;
}

/**
 * Whoever pays, decides, publishes or deletes means what their screen shows: nothing else is acted on.
 * Gives the thing as it is stored.
 */
export const ensureAsShown = async <Thing>({
  id,
  shown,
  read,
  terms,
  text,
  show,
}: Agreement<Thing>): Promise<Thing | null | undefined> => {
  // What one has just changed oneself may still be on its way, also from a page that was left.
  await ownChangesEnded();
  const stored = await read();
  if (!stored || !isNews(id, terms(stored), terms(shown))) return stored;
  show?.(stored);
  toast.error(text);
  toast.explainErrors();
  throw new ChangedError("Changed by somebody else");
};
