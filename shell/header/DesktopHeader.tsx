/*
 * Draws the bar over wide screens: search, assistant button, subventions, notifications, cart and
 * user menu. Two things change it while it stays mounted: whether a cover picture lies under it,
 * which switches the colours, and fresh viewer data in Apollo's cache, which useFreshHeader can
 * bring in. The company's menu colour is the background whenever no cover is in view.
 */
import { useFragment } from "@apollo/client/react";
import { useNavigate } from "@tanstack/react-router";
import { useTracking } from "../../core/analytics/useTracking";
import { AppHeaderViewerFragmentDoc } from "../../core/graphql/RootIndex.generated";
import { CatalogSearchBar } from "../../features/catalog/header-search/CatalogSearchBar";
import { cn } from "../../ui/cn";
import { readableTextOn } from "../../ui/theme/customisationColor";
import { isMenuDark, menuColor } from "../menu/menuColor";
import { MiniNotificationCenterButton } from "../notifications/MiniNotificationCenterButton";
import type { Viewer, ViewerCompany } from "../../frame/session/routerContext";
import { CartButton } from "../../frame/header/CartButton";
import { RemainingSubventionsLink } from "./RemainingSubventionsLink";
import { SmartNimoButton } from "../../frame/header/SmartNimoButton";
import { useCoverInView } from "./useCoverInView";
import { useFreshHeader } from "./useFreshHeader";
import { UserMenu } from "./UserMenu";

/** Keeps the white texts readable on any picture. */
const coverHeaderGradient =
  "var(--Gradients-gdt_black_0_0-0_50-75, linear-gradient(0deg, var(--Black-black-0a, rgba(0, 0, 0, 0.00)) 0%, var(--Black-black-50a, rgba(0, 0, 0, 0.50)) 100%))";

interface DesktopHeaderProps {
  company: ViewerCompany;
  viewer: Viewer;
  /** The text that the current page searches. */
  q: string;
  /**
   * Has to bring the position and the display: the header sets items-center and gaps itself, but
   * no flex.
   */
  className?: string;
}

export const DesktopHeader = ({ company, viewer, q, className }: DesktopHeaderProps) => {
  useFreshHeader();
  // Reads and writes the theme context, so the header must stand inside ThemeProvider.
  const isOnCover = useCoverInView();
  const navigate = useNavigate();
  const { track } = useTracking();
  const background = menuColor(company);
  // Describes the company's colour, not the cover. It is passed on over a cover as well, where the
  // variant "black" tells the buttons what they stand on.
  const isBackgroundDark = isMenuDark(company);
  // The router's context keeps the viewer as the page was entered: without a new picture, say.
  const current = useFragment({
    fragment: AppHeaderViewerFragmentDoc,
    fragmentName: "AppHeaderViewer",
    from: viewer,
  });
  // The fragment is complete only when the cache holds all of its fields; until then the viewer
  // from the router's context is shown, so the bell and the user menu don't go empty.
  const shownViewer = current.complete ? current.data : viewer;
  // One state under several names: the three icon buttons call it "black", the search bar
  // "transparent" and the subventions link "dark". A change to the look over a cover has to touch
  // all of them.
  const variant = isOnCover ? "black" : "default";

  return (
    <header
      className={cn(
        "items-center gap-3 px-4 transition-colors",
        !isOnCover && "border-b border-neutral-darkest/10",
        className,
      )}
      style={
        isOnCover
          ? { background: coverHeaderGradient, color: "#fff" }
          : { background, color: readableTextOn(background) }
      }
    >
      <div className="flex min-w-0 flex-1 items-center gap-3">
        <CatalogSearchBar
          q={q}
          variant={isOnCover ? "transparent" : "default"}
          className="max-w-120 min-w-0 flex-1"
        />
        <SmartNimoButton
          variant={variant}
          isBackgroundDark={isBackgroundDark}
          className="max-lg:hidden"
          onClick={() => {
            // Recorded before the navigation starts, so the click counts even if the page change
            // fails.
            track("u_smartnimo_click");
            void navigate({ to: "/smartnimo" });
          }}
        />
      </div>
      <RemainingSubventionsLink.withProxy variant={isOnCover ? "dark" : "default"} />
      <div className="flex items-center gap-1">
        <MiniNotificationCenterButton
          viewer={shownViewer}
          isBackgroundDark={isBackgroundDark}
          variant={variant}
        />
        <CartButton isBackgroundDark={isBackgroundDark} variant={variant} />
      </div>
      <UserMenu viewer={shownViewer} />
    </header>
  );
};
