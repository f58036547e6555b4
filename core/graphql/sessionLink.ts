import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { endSession } from "./endSession";

/** What is asked before anybody has signed in. All else comes from the screens of a person. */
const visitorsQueries = new Set<string | undefined>(["RootIndex", "Maintenance"]);

/** Without a session the API tells of no viewer, and calls that no error. */
export const sessionLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      const hasEnded = data?.viewer === null && !errors?.length;
      if (hasEnded && !visitorsQueries.has(operation.operationName)) endSession();
    }),
  ),
);
