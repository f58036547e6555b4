import { MobileAppHeader } from "../phone/MobileAppHeader";
import { NotFoundState } from "./NotFoundState";

/** A screen whose record doesn't exist, or isn't open to the person. */
export const NotFoundPage = ({ backTo }: { backTo?: string }) => (
  <>
    <MobileAppHeader {...(backTo ? { backTo } : { backToPrev: true })} />
    <div className="m-auto px-6 py-12">
      <NotFoundState />
    </div>
  </>
);
