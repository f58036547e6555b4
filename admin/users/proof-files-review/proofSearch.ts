/*
 * Describes the search parameters of the proofs queue by extending the shared review schema; a
 * malformed `types` falls back to `undefined` instead of failing the parse.
 */
import * as z from "zod/mini";
import { reviewSearch } from "../review/reviewSearch";

const proofColumns = ["updatedAt", "userName", "companyConfig", "status", "reviewer"] as const;

export const proofSearch = z.extend(
  reviewSearch(proofColumns, ["APPROVED", "PENDING", "REJECTED"]),
  /** Ids of the kinds of paper. */
  { types: z.catch(z.optional(z.array(z.string())), undefined) },
);
