/*
 * Loads one event by its id and decides what stands on the screen: a loader, the event's view, a
 * not-found page or an error with a retry. useSessionAddress picks the session and tab for the
 * loaded event, and both are spread into the view beside the children.
 */
import { NetworkStatus } from "@apollo/client";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { Page } from "../../../frame/layout/Page";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useAdminDashboardGatheringIdRouteQuery } from "./AdminEventDetail.generated";
import { AdminEventNotFound } from "./AdminEventNotFound";
import { GatheringAdminEventIdView } from "./GatheringAdminEventIdView";
import { useSessionAddress } from "./useSessionAddress";

interface AdminEventDetailPageProps {
  gatheringId: string;
  /** The session that the address names. */
  children: ReactNode;
}

/** One event for its administrators. */
export const AdminEventDetailPage = ({ gatheringId, children }: AdminEventDetailPageProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminDashboard" });
  const { data, previousData, networkStatus, error, refetch } =
    useAdminDashboardGatheringIdRouteQuery({
      variables: { gatheringId },
      fetchPolicy: "cache-and-network",
      nextFetchPolicy: "cache-first",
    });
  // What is known stays while it is read anew, with the dialogs and tables that stand in it.
  const known = data ?? previousData;
  // After a change of gatheringId, previousData can still hold the event before it; comparing the
  // ids keeps that one from showing under the new address.
  const gathering = known?.gathering?.id === gatheringId ? known.gathering : undefined;
  const isFirstAnswer =
    networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables;
  // Hooks must run on every render, so this stands above the returns. Until the first answer it
  // gets no event and can't complete the address from cached sessions.
  const address = useSessionAddress(isFirstAnswer ? undefined : gathering);

  if (isFirstAnswer) return <PageLoader />;
  if (gathering)
    return (
      <GatheringAdminEventIdView key={gatheringId} gathering={gathering} {...address}>
        {children}
      </GatheringAdminEventIdView>
    );
  // Reached only without an event to show, so a failed re-read doesn't replace a known one.
  if (!error || hasErrorCode(error, "entity/not-found")) return <AdminEventNotFound />;
  return (
    <Page title={t("title")} backTo="/admin/gathering/dashboard">
      <QueryError onRetry={refetch} />
    </Page>
  );
};
