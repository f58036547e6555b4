import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { optionalSearchText } from "../core/links/searchText";
import { RedirectPage } from "../shell/start/RedirectPage";

export const Route = createFileRoute("/redirect")({
  validateSearch: z.object({ to: optionalSearchText }),
  component: function RedirectRoute() {
    return <RedirectPage to={Route.useSearch().to} />;
  },
});
