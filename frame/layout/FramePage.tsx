import type { ReactNode } from "react";
import { MobileAppHeader } from "../phone/MobileAppHeader";

interface FramePageProps {
  title: string;
  /** One frame, which fills the page. */
  children: ReactNode;
}

/** A screen that an outside service draws; its heading is only read out on wide screens. */
export const FramePage = ({ title, children }: FramePageProps) => (
  <>
    <title>{`${title} · Plenvo`}</title>
    <h1 className="sr-only max-md:hidden">{title}</h1>
    <MobileAppHeader backToPrev="/home" title={title} />
    {children}
  </>
);
