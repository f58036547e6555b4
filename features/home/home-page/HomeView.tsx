/*
 * Puts the home page together from one suspense query: viewer, company and customisation come in a
 * single answer, which feeds the greeting and, through chooseHomeBlocks, the list of blocks. While
 * that answer is pending the component suspends, so the code after the query deals with an answer
 * or an error. Pulling down sends the named queries again without leaving the page.
 */
import { useApolloClient, useSuspenseQuery } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type { namedOperations } from "../../../core/graphql/namedOperations.generated";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { MobileHeaderActions } from "../../../frame/header/MobileHeaderActions";
import { QueryError } from "../../../ui/feedback/QueryError";
import { UserNotFound } from "../../../ui/feedback/UserNotFound";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { CompanyLogo } from "../../../ui/pictures/CompanyLogo";
import { HomeBlockList } from "./HomeBlockList";
import { chooseHomeBlocks } from "./homeBlocks";
import { homeGaps } from "./homeGaps";
import { HomeViewDocument } from "./HomePage.generated";
import { HomeViewWelcome } from "./HomeViewWelcome";
import { RemainingSubventionsButton } from "./RemainingSubventionsButton";

/**
 * Apollo matches these names with the queries in use on the page, so one whose block isn't shown
 * is not sent. The type ties them to the generated operations: a query renamed there no longer
 * compiles here.
 */
const refreshed: (keyof typeof namedOperations.Query)[] = [
  "HomeView",
  "HomeViewContacts",
  "HomeViewDrive",
  "ArticlesCarousel",
];

/** What everybody sees first, every day: the blocks that their company chose. */
export const HomeView = () => {
  const { t } = useTranslation("core");
  const client = useApolloClient();
  useTrackOnMount("u_homepage_page_loaded");
  // The route reads it anew at every visit.
  const { data, error, refetch } = useSuspenseQuery(HomeViewDocument, { errorPolicy: "all" });
  const viewer = data?.viewer;
  // With errorPolicy "all" an error may come beside usable data, so it takes over the page only
  // when there is no viewer.
  if (error && !viewer) return <QueryError as="h1" onRetry={() => refetch()} />;
  // A viewer without a company ends here, even when an error came along.
  if (!viewer?.company) return <UserNotFound />;

  const { company } = viewer;
  const customisation = company.featureConfig?.homeCustomisation;
  const refresh = () => client.refetchQueries({ include: refreshed });

  return (
    <>
      <title>{`${t("components.appMenu.userItems.home")} · Plenvo`}</title>
      <MobileAppHeader
        logo={<CompanyLogo logoUrl={company.logoUrl} fitPosition="left" />}
        links={<MobileHeaderActions />}
      />
      <PullToRefresh onRefresh={refresh}>
        <PageColumn className={homeGaps}>
          <div className="flex flex-col justify-between gap-4 lg:flex-row lg:items-center">
            <HomeViewWelcome config={customisation} user={viewer} company={company} />
            <RemainingSubventionsButton.withProxy />
          </div>
          <HomeBlockList blocks={chooseHomeBlocks(customisation)} />
        </PageColumn>
      </PullToRefresh>
    </>
  );
};
