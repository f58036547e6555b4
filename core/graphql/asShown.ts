import type { ApolloClient, OperationVariables } from "@apollo/client";
import type { ReactNode } from "react";
import { unlessGone } from "../errors/graphqlErrors";
import { toast } from "../notices/toasts";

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

interface Agreement<Thing> {
  shown: Thing;
  /** As it was just read anew. What is gone is no change: the action itself is refused, and says so. */
  stored: Thing | null | undefined;
  /** What one agrees to. Stock, likes and the addresses of files change by themselves. */
  terms: (thing: Thing) => unknown;
  /** Says what has changed, and that nothing was done. */
  text: ReactNode;
  /** Shows what is stored, where a failure doesn't do so anyway. */
  show?: (stored: Thing) => unknown;
}

/** Whoever pays, decides, publishes or deletes means what their screen shows: nothing else is acted on. */
export const ensureAsShown = <Thing>({ shown, stored, terms, text, show }: Agreement<Thing>) => {
  if (!stored || JSON.stringify(terms(stored)) === JSON.stringify(terms(shown))) return;
  show?.(stored);
  toast.error(text);
  toast.explainErrors();
  throw new ChangedError("Changed by somebody else");
};
