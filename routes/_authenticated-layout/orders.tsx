/*
 * Checks the orders search with the schema that the suspended orders route also uses.
 */
import { createFileRoute } from "@tanstack/react-router";
import { ordersSearchSchema } from "../../features/shopping/orders-data/ordersSearchSchema";

export const Route = createFileRoute("/_authenticated-layout/orders")({
  validateSearch: ordersSearchSchema,
});
