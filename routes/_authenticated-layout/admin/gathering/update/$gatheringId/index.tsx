/*
 * Redirects an event's bare update path to its informations form before anything renders, carrying
 * the same gatheringId along.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/gathering/update/$gatheringId/")(
  {
    beforeLoad: ({ params }) => {
      throw redirect({
        to: "/admin/gathering/update/$gatheringId/informations",
        params,
        replace: true,
      });
    },
  },
);
