import { FundSubventionsCount } from "./FundSubventionsCount";

interface CampaignCardCaptionProps {
  categories: readonly string[];
  fundSubventionsCount: number;
}

/** The line above a campaign's name: what it is about, and how many allowances pay for it. */
export const CampaignCardCaption = ({
  categories: [firstCategory, ...otherCategories],
  fundSubventionsCount,
}: CampaignCardCaptionProps) => (
  <span className="flex min-h-6 items-center gap-2 text-note font-semibold tracking-wide text-neutral-medium">
    {firstCategory && (
      <span className="truncate uppercase">
        {firstCategory}
        {otherCategories.length > 0 && ` (+${otherCategories.length})`}
      </span>
    )}
    <FundSubventionsCount count={fundSubventionsCount} className="relative z-1 shrink-0" />
  </span>
);
