/*
 * Passes the optional target from the search to the page that redirects there.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { RedirectPage } from "../shell/start/RedirectPage";

export const Route = createLazyFileRoute("/redirect")({
  component: function RedirectRoute() {
    return <RedirectPage to={Route.useSearch().to} />;
  },
});
