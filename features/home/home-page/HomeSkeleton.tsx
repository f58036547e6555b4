/*
 * Draws placeholders where the home page will put its greeting, allowance button and first row of
 * cards. The gaps come from homeGaps and the card size from the spotlight's cards, so a change
 * there moves page and placeholder together. The logo and header links are real already, because
 * the selected company comes from the layout and not from the page's query.
 */
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { MobileHeaderActions } from "../../../frame/header/MobileHeaderActions";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { CompanyLogo } from "../../../ui/pictures/CompanyLogo";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { highlightCardSize } from "../spotlight/HighlightCard";
import { homeGaps } from "./homeGaps";
import { Repeat } from "./Repeat";

/** The greeting and the first row, until it is known what the company shows. */
export const HomeSkeleton = () => {
  const { logoUrl } = useSelectedCompany();
  // Five cards of 150 px with four gaps of 16 px take 814 px, and 1464 px from lg on, where a card
  // is 280 px wide. They don't shrink or wrap: overflow-hidden cuts the row off.
  return (
    <>
      <MobileAppHeader
        logo={<CompanyLogo logoUrl={logoUrl} fitPosition="left" />}
        links={<MobileHeaderActions />}
      />
      <PageColumn className={homeGaps} aria-busy>
        <div className="flex flex-col gap-4">
          <div className="max-w-md">
            <Skeleton.Typography type="heading-1" rows={[55, 85]} />
          </div>
          <Skeleton className="h-20 rounded-xl lg:hidden" />
        </div>
        <div className="flex flex-col gap-3 md:gap-4">
          <div className="flex h-9 items-center">
            <Skeleton className="h-4 w-32" />
          </div>
          <div className="flex gap-4 overflow-hidden">
            <Repeat count={5}>
              <Skeleton className={`shrink-0 ${highlightCardSize}`} />
            </Repeat>
          </div>
        </div>
      </PageColumn>
    </>
  );
};
