import type { ApolloClient, OperationVariables } from "@apollo/client";
import type { ReactNode } from "react";
import { graphqlErrorsOf } from "../errors/graphqlErrors";
import { toast } from "../notices/toasts";

/** Nothing was done: it is no longer what the screen showed. The person has been told. */
export class ChangedError extends Error {
  override name = "ChangedError";
}

const isGone = (error: unknown) =>
  graphqlErrorsOf(error).some(({ extensions }) => extensions?.code?.endsWith("/not-found"));

/** Reads what is about to be acted on as it is stored now; nothing where it is gone. */
export const readStored = async <Data, Variables extends OperationVariables>(
  client: ApolloClient,
  question: ApolloClient.QueryOptions<Data, Variables>,
): Promise<Data | undefined> => {
  try {
    return (await client.query({ ...question, fetchPolicy: "no-cache" })).data;
  } catch (error) {
    if (isGone(error)) return undefined;
    throw error;
  }
};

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
