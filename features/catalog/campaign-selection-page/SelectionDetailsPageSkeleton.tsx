import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { SelectionCover } from "../../../ui/pictures/SelectionCover";
import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const SelectionDetailsPageSkeleton = () => (
  <>
    <MobileAppHeader backTo="/discover" />
    <div aria-busy>
      <SelectionCover loading cover={undefined} />
      <div className="mx-auto flex max-w-[1360px] flex-col gap-2 px-4 py-6 md:px-8 md:py-8">
        <Skeleton.Typography type="heading-1" rows={[35]} />
        <Skeleton.Typography type="caption" rows={[60]} />
      </div>
    </div>
  </>
);
