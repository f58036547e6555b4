/*
 * Puts together the terms of an allowance from sections chosen by its kind and its spending modes.
 * The kind decides on the price or percentage block at the top, APP on the recurrence and where to
 * spend, and REIMBURSEMENT on the closing text. The expiry section is there for all kinds.
 */
import { useTranslation } from "react-i18next";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { Text } from "../../../ui/text/Text";
import { AdvantageDetailCampaigns } from "./AdvantageDetailCampaigns";
import { AdvantageDetailCategories } from "./AdvantageDetailCategories";
import { AdvantageDetailRecurrence } from "./AdvantageDetailRecurrence";
import { AdvantageDetailReimbursementDetail } from "./AdvantageDetailReimbursementDetail";
import { AdvantageDiscountPercentageInfo } from "./AdvantageDiscountPercentageInfo";
import { AdvantageExpireIn } from "./AdvantageExpireIn";
import { AdvantageFixedPriceInfo } from "./AdvantageFixedPriceInfo";
import type { GeneralTabFragment } from "./AllowanceGeneralTab.generated";

interface AdvantageDetailGeneralTabProps {
  /**
   * Sections get the whole allowance or a part of it and fetch nothing in this component.
   */
  subvention: GeneralTabFragment;
  /** In articles. */
  quantityTotal: number;
  quantityConsumed: number;
  /** Closes the drawer that shows the allowance. */
  onClose: () => void;
}

/** The terms of an allowance. */
export const AdvantageDetailGeneralTab = ({
  subvention,
  quantityTotal,
  quantityConsumed,
  onClose,
}: AdvantageDetailGeneralTabProps) => {
  const { t } = useTranslation();
  // The kind is compared before kind-specific sections are rendered, since they need the fields of
  // that kind; TypeScript carries the check over to subvention.
  const { __typename: kind, subventionSchema, spendingModes, campaignPagination } = subvention;
  // Spread into the two blocks that count articles, of which at most one is rendered.
  const quantities = { quantityTotal, quantityConsumed };
  // Campaigns and categories exclude each other: as soon as one campaign is tied to the allowance,
  // the catalogue's categories are left out. onClose reaches the categories as onChoose, so
  // choosing one closes the drawer, whereas the campaign links don't receive it. The reimbursement
  // text needs a fund, a detail that isn't empty and the REIMBURSEMENT mode together; a fund with
  // both modes shows it below the places to spend.
  return (
    <div>
      <Text type="heading-4" as="h3" bold className="mb-4">
        {t("AdvantageDetailGeneralTabTabs.title")}
      </Text>
      {subventionSchema?.legalNotice && (
        <Alert className="mb-4">{subventionSchema.legalNotice}</Alert>
      )}
      {kind === "SubventionFixedPrice" && (
        <>
          <AdvantageFixedPriceInfo subvention={subvention} {...quantities} />
          <Divider top={4} bottom={4} />
        </>
      )}
      {kind === "SubventionDiscountPercentage" && (
        <>
          <AdvantageDiscountPercentageInfo subvention={subvention} {...quantities} />
          <Divider top={4} bottom={4} />
        </>
      )}
      <AdvantageExpireIn subvention={subvention} />
      {spendingModes?.includes("APP") && (
        <>
          <Divider top={4} bottom={4} />
          <AdvantageDetailRecurrence subvention={subvention} />
          {campaignPagination.totalCount > 0 ? (
            <AdvantageDetailCampaigns campaignPagination={campaignPagination} />
          ) : (
            <AdvantageDetailCategories subvention={subvention} onChoose={onClose} />
          )}
        </>
      )}
      {kind === "SubventionFund" &&
        subvention.detail &&
        spendingModes?.includes("REIMBURSEMENT") && (
          <AdvantageDetailReimbursementDetail text={subvention.detail} />
        )}
    </div>
  );
};
