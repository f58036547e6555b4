import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { loadPage } from "../links/loadPage";
import { forgetPerson } from "../session/forgetPerson";
import { endSession } from "./endSession";

/** What is asked before anybody has signed in. All else comes from the screens of a person. */
const visitorsQueries = new Set<string | undefined>(["RootIndex", "Maintenance"]);

const isSignInPage = () => /^\/(auth|sso)\//.test(window.location.pathname);

let person: string | undefined;

/** Another tab has signed somebody else in: nothing here may mix the two. */
const changePerson = (id: string) => {
  const isMixed = person !== undefined && !isSignInPage();
  person = id;
  if (!isMixed) return;
  void forgetPerson();
  loadPage(window.location.pathname + window.location.search);
};

/** Follows who is there. Without a session the API tells of no viewer, and calls that no error. */
export const sessionLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      const id: unknown = data?.viewer?.id;
      if (typeof id === "string" && id !== person) changePerson(id);
      const hasEnded = data?.viewer === null && !errors?.length;
      if (hasEnded && !visitorsQueries.has(operation.operationName)) endSession();
    }),
  ),
);
