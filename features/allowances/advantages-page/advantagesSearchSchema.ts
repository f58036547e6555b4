import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";

const records = { subventionId: z.optional(searchText), reimbursementId: z.optional(searchText) };

/** Which drawer is open over the allowances, and on what. */
export const advantagesSearchSchema = z.object({
  ...records,
  drawerName: z.optional(z.enum(["detail", "reimbursementFunnel", "reimbursementDetail"])),
  drawerTab: z.optional(z.literal("reimbursement")),
});

/** The same over the reimbursements, where no allowance is shown. */
export const reimbursementsSearchSchema = z.object({
  ...records,
  drawerName: z.optional(z.enum(["reimbursementFunnel", "reimbursementDetail"])),
});

export type AdvantagesSearch = z.infer<typeof advantagesSearchSchema>;
export type ReimbursementsSearch = z.infer<typeof reimbursementsSearchSchema>;
