/*
 * Shows the token form for credentials that are waiting from an earlier sign-in step. The route's
 * other half lets nobody in without them and forgets them on leaving.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { useState } from "react";
import { IpTokenPageForm } from "../../../shell/sign-in/IpTokenPageForm";
import { pendingCredentials } from "../../../shell/sign-in/signInState";

const IpValidation = () => {
  // Taken once: it is forgotten while the page still shows.
  const [credentials] = useState(pendingCredentials.read);
  // With nothing read at mount, the page stays empty.
  return credentials && <IpTokenPageForm {...credentials} />;
};

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/ip-validation")({
  component: IpValidation,
});
