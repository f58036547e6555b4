/*
 * Draws the page around one segment: its name, the time of the last computation, two tabs and the
 * outlet for the chosen one. The segment comes from useSegmentInComputation, which polls, so the
 * status line changes by itself once the members are computed. When loading ends without a
 * segment, an error with a retry or a page saying that it wasn't found takes its place.
 */
import { Outlet } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { useSegmentInComputation } from "./useSegmentInComputation";

const list = "/admin/segments";

/** The frame of one segment: its name, the state of its computation and its tabs. */
export const UserSegmentIdView = ({ segmentId }: { segmentId: string }) => {
  const { t, i18n } = useTranslation("userSegment");
  const { segment, loading, error, refetch } = useSegmentInComputation(segmentId);

  // A segment at hand outweighs an error, so a failed poll leaves the page standing. Neither
  // segment nor error means that the query was answered without one, hence the not found state.
  if (!segment && !loading)
    return error ? (
      <Page title={t("userSegmentListView.title")} backTo={list}>
        <QueryError onRetry={refetch} />
      </Page>
    ) : (
      <>
        <MobileAppHeader backTo={list} />
        <EmptyState
          size="page"
          title={t("userSegmentIdView.notFound")}
          action={<ButtonLink to={list}>{t("userSegmentListView.title")}</ButtonLink>}
          className="m-auto py-12"
        />
      </>
    );

  // Reached during the first load too: the title is undefined then, and a skeleton holds the place
  // of the status line. The status role has screen readers announce the change from computing to a
  // time. The first tab needs the exact match because its path is the beginning of the other's,
  // and would be active on both; the search is left out of the match since the table's page is
  // kept there.
  return (
    <Page
      title={segment?.name}
      backTo={list}
      introduction={
        <>
          {segment ? (
            <Text role="status" className="text-neutral-medium md:-mt-4">
              {segment.lastComputedAt?.toLocaleString(i18n.language) ??
                t("userSegmentIdView.computing")}
            </Text>
          ) : (
            <Skeleton.Typography rows={[20]} className="md:-mt-4" />
          )}
          <RouteTabs>
            <RouteTab
              to="/admin/segments/$segmentId"
              params={{ segmentId }}
              activeOptions={{ exact: true, includeSearch: false }}
            >
              {t("userSegmentIdView.tabs.users")}
            </RouteTab>
            <RouteTab to="/admin/segments/$segmentId/settings" params={{ segmentId }}>
              {t("userSegmentIdView.tabs.settings")}
            </RouteTab>
          </RouteTabs>
        </>
      }
    >
      {/* Drawn at once, so that the tab asks for its own data at the same time. */}
      <Outlet />
    </Page>
  );
};
