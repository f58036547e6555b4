/*
 * Defines which search values the orders pages accept, and derives from them the types that
 * buildOrderItemFilters works with.
 */
import * as z from "zod/mini";
import { ProductType } from "../../../core/graphql/types.generated";
import { searchText } from "../../../core/links/searchText";

export const productTypes = [ProductType.GiftCard, ProductType.Ticket] as const;

/**
 * "all" is valid but adds no condition to the filter, the same as leaving the status out.
 */
export const ordersStatusFilters = ["all", "available", "archivedAt", "expiredAt"] as const;
export type OrdersStatusFilter = (typeof ordersStatusFilters)[number];

/** What the orders pages search for, as their address holds it. */
export const ordersSearchSchema = z.object({
  product: z.optional(z.array(z.enum(productTypes))),
  status: z.optional(z.enum(ordersStatusFilters)),
  search: z.optional(searchText),
});

export type OrdersSearch = z.infer<typeof ordersSearchSchema>;
