/*
 * Chooses between the form, a loader, an error with a retry and a not-found page, by whether
 * children were given and how the query stands.
 */
import type { ReactNode } from "react";
import { Page } from "../../../frame/layout/Page";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { FormPanel } from "../../../ui/forms/FormPanel";
import { EventNotFound } from "../employee-event-page/EventNotFound";

interface EventUpdatePageProps {
  title: string;
  subtitle: string;
  gatheringId: string;
  query: { loading: boolean; error?: unknown; refetch: () => unknown };
  actions: ReactNode;
  /** The filled form, once the event is there. */
  children: ReactNode;
}

/** The frame of the screens that change one part of a stored event. */
export const EventUpdatePage = ({
  title,
  subtitle,
  gatheringId,
  query: { loading, error, refetch },
  actions,
  children,
}: EventUpdatePageProps) => {
  // The caller has to pass empty children until the event is there. Children win over loading and
  // error below, so a form being filled in isn't taken away when its query runs again or fails.
  if (!children && !loading && !error) return <EventNotFound backTo="/admin/gathering/dashboard" />;
  return (
    <Page title={title} backTo={`/admin/gathering/${gatheringId}`} width="form">
      {children ? (
        <FormPanel heading={subtitle} actions={actions}>
          {children}
        </FormPanel>
      ) : loading ? (
        <PageLoader />
      ) : (
        <QueryError onRetry={refetch} />
      )}
    </Page>
  );
};
