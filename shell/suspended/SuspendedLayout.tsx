/*
 * Frames the suspended routes: the loader's viewer feeds the header's menu, and the current page
 * stands in the outlet. From the md width up the header and side menu show; below it they are
 * hidden. One lasting toast follows useIsSuspended, as an error while suspended and as a link home
 * otherwise.
 */
import { getRouteApi, Outlet } from "@tanstack/react-router";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../core/notices/toasts";
import { PageContent } from "../layout/PageContent";
import { SkipLink } from "../layout/SkipLink";
import "../../frame/phone/phoneFrame.css";
import "./suspendedFrame.css";
import { SuspendedBottomMenu } from "./SuspendedBottomMenu";
import { SuspendedHeader } from "./SuspendedHeader";
import { SuspendedSideMenu } from "./SuspendedSideMenu";
import { useIsSuspended } from "./useIsSuspended";
import { WayHome } from "./WayHome";

/**
 * The loader data is looked up by this id, so it must match the layout route's own.
 */
const route = getRouteApi("/_suspended-layout");

/** The frame for a person whose account is deactivated: orders, personal data and settings remain. */
export const SuspendedLayout = () => {
  const { t } = useTranslation();
  const { viewer } = route.useLoaderData();
  const isSuspended = useIsSuspended();

  // Its name keeps one copy on the screen, in the language of the moment.
  useEffect(() => {
    const options = { id: "suspended", duration: Infinity };
    if (isSuspended) toast.error(t("navigation.toast.suspendedAccount"), options);
    else toast.success(<WayHome />, options);
  }, [t, isSuspended]);

  // The fixed bars take no room, so the padding makes it: pt-16 for the h-16 header, pl-64 for the
  // w-64 side menu. On a phone pb-14 is 3.5rem, the same amount that the page's minimum height
  // leaves out.
  return (
    <div className="phone-container suspended-frame min-h-dvh">
      <SkipLink />
      <SuspendedHeader
        viewer={viewer}
        className="fixed inset-x-0 top-0 z-30 hidden h-16 md:left-64 md:flex"
      />
      <SuspendedSideMenu className="fixed inset-y-0 left-0 z-30 hidden w-64 md:flex" />
      <div className="pb-14 md:pt-16 md:pb-0 md:pl-64">
        <PageContent className="max-md:min-h-[calc(100dvh-3.5rem)]">
          <Outlet />
        </PageContent>
      </div>
      <SuspendedBottomMenu />
    </div>
  );
};
