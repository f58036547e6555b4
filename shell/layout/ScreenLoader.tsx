import { PageLoader } from "../../ui/feedback/PageLoader";
import "../../frame/phone/phoneFrame.css";

/** Stands for a screen that isn't there yet, with the bar that phones have at its top. */
export const ScreenLoader = () => (
  <>
    <div className="phone-header" />
    <PageLoader />
  </>
);
