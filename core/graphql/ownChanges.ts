import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { finalize } from "rxjs";

/** One that never gets an answer holds nobody up for longer, however often they press. */
const patience = 15_000;

/** Settles once a change has arrived, or failed, or was waited for long enough. */
export const ended = (change: Promise<unknown>): Promise<unknown> =>
  Promise.race([
    Promise.allSettled([change]),
    new Promise((resolve) => setTimeout(resolve, patience)),
  ]);

const underWay = new Set<Promise<unknown>>();

/** Counts what a person has asked for until it has ended. For several changes that follow each other. */
export const asOwnChange = <Result>(change: Promise<Result>): Promise<Result> => {
  const end = ended(change);
  underWay.add(end);
  void end.then(() => underWay.delete(end));
  return change;
};

/** The change of each thing that the person was told of last. */
export const told = new Map<string, string>();

/** Counts each change by itself, whichever screen it comes from. */
export const ownChangesLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  // The screen shows their own choice by now: what they were told before would be news again.
  told.clear();
  let end = () => {};
  void asOwnChange(new Promise<void>((resolve) => (end = resolve)));
  return forward(operation).pipe(finalize(end));
});

/** Settles once all that the person has changed so far has ended. */
export const ownChangesEnded = (): Promise<unknown> => Promise.all(underWay);
