/*
 * Checks the search with the same schema as the normal orders route, so both accept the same keys.
 */
import { createFileRoute } from "@tanstack/react-router";
import { ordersSearchSchema } from "../../../features/shopping/orders-data/ordersSearchSchema";

export const Route = createFileRoute("/_suspended-layout/suspended/orders")({
  validateSearch: ordersSearchSchema,
});
