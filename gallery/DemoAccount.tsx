import { useState, type ReactNode } from "react";
import { graphqlClient } from "../core/graphql/client";
import { RootIndexDocument } from "../core/graphql/RootIndex.generated";
import { restRequest } from "../core/rest/rest";
import { Button } from "../ui/controls/Button";

interface DemoAccountProps {
  as?: "admin" | "employee";
  children: ReactNode;
}

/** Components that ask the backend wait here until someone is signed in. */
export const DemoAccount = ({ as = "employee", children }: DemoAccountProps) => {
  const [isSignedIn, setIsSignedIn] = useState(false);
  const signIn = async () => {
    const credentials = { email: `${as}@demo.example`, password: "Demo-2026!" };
    await restRequest("/v1/authentication/login", { method: "POST", json: credentials });
    // The page asked who is there before anybody was: this takes that answer, which nobody wants.
    await graphqlClient.query({ query: RootIndexDocument, fetchPolicy: "no-cache" });
    setIsSignedIn(true);
  };
  return isSignedIn ? (
    children
  ) : (
    <Button onClick={() => void signIn()}>{`Sign in as the demo ${as}`}</Button>
  );
};
