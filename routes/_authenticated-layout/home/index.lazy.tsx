import { createLazyFileRoute } from "@tanstack/react-router";
import { UserNotFound } from "../../../ui/feedback/UserNotFound";

export const Route = createLazyFileRoute("/_authenticated-layout/home/")({
  notFoundComponent: UserNotFound,
});
