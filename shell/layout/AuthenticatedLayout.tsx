/*
 * Builds the frame around the signed-in screens: providers outside, then the menus, the page
 * itself and the footer. The route's context supplies the viewer, the company and the permissions,
 * and the address supplies the search text. The width of the screen decides which menus are
 * mounted at all: header and side menu when wide, the tab bar otherwise.
 */
import { getRouteApi, Outlet, useRouter, useRouterState } from "@tanstack/react-router";
import { CatalogSearchBar } from "../../features/catalog/header-search/CatalogSearchBar";
import { AlgoliaProvider } from "../../features/catalog/search-index/AlgoliaProvider";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { useMediaWidth } from "../../ui/hooks/useMediaWidth";
import { AppFooterSwitch } from "../footer/AppFooterSwitch";
import { HeaderSearchContext } from "../../frame/header/HeaderSearchContext";
import { DesktopHeader } from "../header/DesktopHeader";
import { SideMenu } from "../menu/SideMenu";
import { MobileTabBar } from "../phone/MobileTabBar";
import { TrackingProvider } from "../services/TrackingProvider";
import { ShowStopperOverlay } from "../show-stoppers/ShowStopperOverlay";
import { fetchSharedParts } from "./fetchSharedParts";
import { ImpersonateBanner } from "./ImpersonateBanner";
import { keepFilesOut } from "./keepFilesOut";
import { PageContent } from "./PageContent";
import { SkipLink } from "./SkipLink";
import { ThemeProvider } from "../../frame/layout/ThemeContext";
import { useCompanyLook } from "./useCompanyLook";
import { usePressShield } from "./usePressShield";

/**
 * Made once outside the component, so the context value stays the same element and a new render of
 * the layout doesn't redraw its readers.
 */
const searchButton = <CatalogSearchBar showSearchButton />;

/**
 * Reaches the route by its id, without importing the route's own module, which could lead to a
 * circle of imports.
 */
const route = getRouteApi("/_authenticated-layout");

/** The frame of every employee's and administrator's screen. */
export const AuthenticatedLayout = () => {
  const {
    viewer,
    company,
    permissions,
    viewerIsImpersonated,
    algoliaSecuredApiKey,
    campaignIndexesName,
  } = route.useRouteContext();
  // Selecting only q keeps the layout from rendering again at other changes of the address. The
  // value is unknown because any page may define its own search; something other than a string,
  // such as a number, reaches the header as an empty text.
  const query = useRouterState({
    select: ({ location }) => (location.search as { q?: unknown }).q,
  });
  // Phones neither draw the wide screens' menus nor ask for what these show.
  const isWide = useMediaWidth("tablet");
  // This hook and the next two work for the whole frame and return nothing that is used here, so
  // they belong in the layout and not in a single page.
  useCompanyLook(company);
  usePressShield();
  useMountEffect(keepFilesOut);
  const router = useRouter();
  // Runs at mount, with the permissions as they are then; the flag tells whether the viewer may
  // read the company's back office. Nothing waits for the result, so the page is drawn meanwhile.
  useMountEffect(() => void fetchSharedParts(router, permissions.has("backOffice_read_company")));

  // ThemeProvider has to enclose both the header and the page, because the header reads the cover
  // from the theme context. The sizes belong together: the header's h-16 matches the content's
  // md:pt-16, and the side menu's w-64 matches the header's left-64 and the content's md:pl-64.
  // Changing one alone makes the fixed parts cover the page or leave a gap.
  return (
    <TrackingProvider viewer={viewer} company={company}>
      <AlgoliaProvider apiKey={algoliaSecuredApiKey} campaignIndexesName={campaignIndexesName}>
        <ThemeProvider>
          <SkipLink />
          {isWide && (
            <>
              <DesktopHeader
                company={company}
                viewer={viewer}
                q={typeof query === "string" ? query : ""}
                className="fixed inset-x-0 top-0 left-64 z-30 flex h-16"
              />
              <SideMenu company={company} className="fixed inset-y-0 left-0 z-30 flex w-64" />
            </>
          )}
          <div className="pb-14 group-[.with-cover]/theme:pt-0 md:pt-16 md:pb-0 md:pl-64">
            <HeaderSearchContext value={searchButton}>
              <PageContent>
                {viewerIsImpersonated && <ImpersonateBanner />}
                <Outlet />
              </PageContent>
            </HeaderSearchContext>
            <AppFooterSwitch company={company} />
          </div>
          {!isWide && (
            <MobileTabBar
              communicationsEnabled={company.features?.communicationMode ?? false}
              subventionsEnabled={company.features?.subventions ?? false}
            />
          )}
          <ShowStopperOverlay logoUrl={company.logoUrl} displayName={company.displayName} />
        </ThemeProvider>
      </AlgoliaProvider>
    </TrackingProvider>
  );
};
