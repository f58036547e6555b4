import { useState, type ReactNode } from "react";
import { restRequest } from "../core/rest/rest";
import { Button } from "../ui/controls/Button";

const credentials = { email: "employee@demo.example", password: "Demo-2026!" };

/** Components that ask the backend wait here until someone is signed in. */
export const DemoAccount = ({ children }: { children: ReactNode }) => {
  const [isSignedIn, setIsSignedIn] = useState(false);
  const signIn = async () => {
    await restRequest("/v1/authentication/login", { method: "POST", json: credentials });
    setIsSignedIn(true);
  };
  return isSignedIn ? (
    children
  ) : (
    <Button onClick={() => void signIn()}>Sign in as the demo employee</Button>
  );
};
