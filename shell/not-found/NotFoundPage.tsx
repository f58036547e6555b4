import { MobileAppHeader } from "../phone/MobileAppHeader";
import { NotFoundState } from "./NotFoundState";

/** Stands for a screen whose subject is gone, or isn't the viewer's to see. */
export const NotFoundPage = ({ backTo }: { backTo: string }) => (
  <>
    <MobileAppHeader backToPrev={backTo} />
    <div className="m-auto p-6">
      <NotFoundState />
    </div>
  </>
);
