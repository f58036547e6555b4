/*
 * Fills the page while its selection loads, with the same header and back target as the loaded
 * page, a cover in its loading state, and one line each for name and description.
 */
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { SelectionCover } from "../../../ui/pictures/SelectionCover";
import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const SelectionDetailsPageSkeleton = () => (
  <>
    <MobileAppHeader backTo="/discover" />
    <div aria-busy>
      <SelectionCover loading cover={undefined} />
      <PageColumn className="gap-2 md:gap-2">
        <Skeleton.Typography type="heading-1" rows={[35]} />
        <Skeleton.Typography type="caption" rows={[60]} />
      </PageColumn>
    </div>
  </>
);
