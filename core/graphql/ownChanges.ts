import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { finalize } from "rxjs";

const underWay = new Set<Promise<unknown>>();

/** Counts what a person has asked for until it has ended. For several changes that follow each other. */
export const asOwnChange = async <Result>(change: Promise<Result>): Promise<Result> => {
  underWay.add(change);
  try {
    return await change;
  } finally {
    underWay.delete(change);
  }
};

/** Counts each change by itself, whichever screen it comes from. */
export const ownChangesLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  let end = () => {};
  void asOwnChange(new Promise<void>((resolve) => (end = resolve)));
  return forward(operation).pipe(finalize(end));
});

/** One that never gets an answer holds nobody up for longer. */
const patience = 15_000;

/** Settles once all that the person has changed so far has arrived, or failed. */
export const ownChangesEnded = (): Promise<unknown> =>
  Promise.race([
    Promise.allSettled(underWay),
    new Promise((resolve) => setTimeout(resolve, patience)),
  ]);
