/*
 * Shows employees the feed of the selected company, or sends them to the discover page when
 * communicationMode is off. The check sits outside Feed, so without that feature none of Feed's
 * hooks run and nothing is marked as read. Inside, the chosen filter goes to the list as its
 * target type.
 */
import { useApolloClient } from "@apollo/client/react";
import { Navigate } from "@tanstack/react-router";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { MobileHeaderActions } from "../../../frame/header/MobileHeaderActions";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { CompanyLogo } from "../../../ui/pictures/CompanyLogo";
import { PageTitle } from "../../../ui/text/PageTitle";
import { PublicationList } from "./PublicationList";
import { useFeedPageReadPublicationsMutation } from "./PublicationList.generated";
import { PublicationListFilter, type PublicationFilter } from "./PublicationListFilter";

/** Tells the server that its news have been seen; the bell then counts anew. */
const useReadPublications = () => {
  const client = useApolloClient();
  const [readPublications] = useFeedPageReadPublicationsMutation();
  // The client and Apollo's mutate function keep their identity between renders, so this runs on
  // mounting and not on each render.
  useEffect(() => {
    // The two queries are read again only after the server has answered, or they could still bring
    // the old count. A failure of either step stays silent and leaves the feed as it is.
    readPublications()
      .then(() => refetchShown(client, ["MobileNotificationButton", "ViewerNotifications"]))
      .catch(() => {});
  }, [client, readPublications]);
};

/**
 * Pulling down finds the list's query by its operation name, PublicationList. Renaming that
 * operation without changing the name here would leave the gesture with nothing to refetch.
 */
const Feed = () => {
  const { t } = useTranslation("translation");
  const client = useApolloClient();
  const { id, logoUrl } = useSelectedCompany();
  const [filter, setFilter] = useState<PublicationFilter>();
  useReadPublications();
  const title = t("feed.title");

  return (
    <>
      <title>{`${title} · Plenvo`}</title>
      <MobileAppHeader
        logo={<CompanyLogo logoUrl={logoUrl} fitPosition="left" />}
        links={<MobileHeaderActions />}
      />
      <PullToRefresh onRefresh={() => client.refetchQueries({ include: ["PublicationList"] })}>
        <PageColumn width="text">
          <PageTitle title={title} />
          <PublicationListFilter onFilter={setFilter} />
          <PublicationList companyId={id} targetType={filter} srcPage="news_feed" />
        </PageColumn>
      </PullToRefresh>
    </>
  );
};

/** The employees' feed. */
export const FeedPage = () =>
  useSelectedCompany().features?.communicationMode ? (
    <Feed />
  ) : (
    <Navigate to="/discover" replace ignoreBlocker />
  );
