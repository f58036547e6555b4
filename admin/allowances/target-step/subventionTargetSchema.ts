import i18next from "i18next";
import * as z from "zod/mini";
import type { CampaignOption } from "../category-pickers/toCampaignOption";
import type { RefundType } from "../funnel-state/getReimbursementRefundType";

export interface SubventionTargetValues {
  /** The allowance pays expenses back: the questions about refunds are asked. */
  hasRefund: boolean;
  categoryId: string;
  subCategoriesIds: string[];
  campaigns: CampaignOption[];
  /** The name of an offer that isn't chosen yet. */
  campaignText: string;
  detail: string;
  reimbursementPolicy: string;
  refundType?: RefundType | undefined;
  nbReimbursementRequestByUser?: number | null | undefined;
  reimbursementPercentOfAmount?: number | null | undefined;
  canChooseCustomReimbursementPercentOfAmount?: boolean | undefined;
}

const text = (key: string) => ({ error: () => i18next.t(`SubventionTargetStep.${key}`) });
const wrongCount = text("refund.nbReimbursementRequestByUser.error");
const wrongPercent = text("refund.reimbursementPercentOfAmount.error");

export const subventionTargetSchema: z.ZodMiniType<SubventionTargetValues, SubventionTargetValues> =
  z
    .object({
      hasRefund: z.boolean(),
      categoryId: z.string(),
      subCategoriesIds: z.array(z.string()),
      campaigns: z.array(z.custom<CampaignOption>()),
      campaignText: z.string(),
      detail: z.string(),
      reimbursementPolicy: z.string(),
      refundType: z.optional(z.enum(["full", "partial"])),
      nbReimbursementRequestByUser: z.nullish(
        z.number(wrongCount).check(z.int(wrongCount), z.gte(1, wrongCount)),
      ),
      reimbursementPercentOfAmount: z.nullish(
        z.number(wrongPercent).check(z.gte(1, wrongPercent), z.lte(100, wrongPercent)),
      ),
      canChooseCustomReimbursementPercentOfAmount: z.optional(z.boolean()),
    })
    .check(
      // Without it, the whole category would be paid for.
      z.refine(({ categoryId, campaignText }) => !categoryId || !campaignText.trim(), {
        path: ["campaigns"],
        ...text("campaign.unfinished"),
      }),
      z.refine(({ hasRefund, detail }) => !hasRefund || detail.trim() !== "", {
        path: ["detail"],
        ...text("details.required"),
      }),
      z.refine(
        ({ refundType, reimbursementPercentOfAmount }) =>
          refundType !== "partial" || reimbursementPercentOfAmount != null,
        {
          path: ["reimbursementPercentOfAmount"],
          ...text("refund.reimbursementPercentOfAmount.required"),
        },
      ),
      z.refine(({ hasRefund, refundType }) => !hasRefund || refundType !== undefined, {
        path: ["refundType"],
        ...text("refund.type.required"),
      }),
    );
