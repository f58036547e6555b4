/*
 * Registers the superadmin index without options. Its component comes from the lazy half.
 */
import { createFileRoute } from "@tanstack/react-router";

export const Route = createFileRoute("/_super-admin-layout/superadmin/")();
