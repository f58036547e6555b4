import * as z from "zod/mini";
import { orderSearch, pageSearch } from "../../../ui/tables/tableSearch";

/** The page, order and filters of a list of requests. What waits is shown unless asked otherwise. */
export const reviewSearch = <const Column extends string, const Status extends string>(
  columns: readonly Column[],
  statuses: readonly Status[],
) =>
  z.object({
    page: pageSearch,
    order: orderSearch(columns),
    statuses: z.catch(z.optional(z.array(z.enum(statuses))), undefined),
    search: z.catch(z.optional(z.string()), undefined),
  });
