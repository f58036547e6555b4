/*
 * Runs adminGuard before the beforeLoad and loader of the admin child routes.
 */
import { createFileRoute } from "@tanstack/react-router";
import { adminGuard } from "../../../shell/guards/adminGuard";

export const Route = createFileRoute("/_authenticated-layout/admin")({ beforeLoad: adminGuard });
