import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";

/** Which drawer is open over the benefits page, and on what. */
export const advantagesSearchSchema = z.object({
  subventionId: z.optional(searchText),
  reimbursementId: z.optional(searchText),
  drawerName: z.optional(z.enum(["detail", "reimbursementFunnel", "reimbursementDetail"])),
  drawerTab: z.optional(z.enum(["reimbursement"])),
});

export type AdvantagesSearch = z.infer<typeof advantagesSearchSchema>;

/** The same over the page of requests, which shows no allowance. */
export const reimbursementsSearchSchema = z.object({
  subventionId: z.optional(searchText),
  reimbursementId: z.optional(searchText),
  drawerName: z.optional(z.enum(["reimbursementFunnel", "reimbursementDetail"])),
});

export type ReimbursementsSearch = z.infer<typeof reimbursementsSearchSchema>;
