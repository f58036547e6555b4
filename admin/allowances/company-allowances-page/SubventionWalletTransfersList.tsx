/*
 * Lists the wallet's incoming transfers page by page, with a button for more while the server's
 * total exceeds the rows at hand. The banking alias feature decides two things that belong
 * together: the filter of the query and the component that draws the rows. Loader, error and empty
 * state appear only when there are no rows, so a refresh doesn't hide those already there.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { presentItems } from "../../../core/graphql/presentItems";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { coinImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { useSubventionWalletTransfersListCompanyQuery } from "./CompanyAllowancesPage.generated";
import { TransfersListBankAlias } from "./TransfersListBankAlias";
import { TransfersListNoAlias } from "./TransfersListNoAlias";

const pageSize = 10;

/** What has been paid into the wallet. */
export const SubventionWalletTransfersList = () => {
  const { t } = useTranslation("translation");
  const { id: companyId, features } = useSelectedCompany();
  const hasAlias = features?.mangopayBankingAlias;
  // Counts the pages loaded so far and so gives the offset of the next: skip is 10 after one page
  // and 20 after two.
  const [pages, setPages] = useState(1);
  const [isFetchingMore, setIsFetchingMore] = useState(false);
  // TransfersListBankAlias has no status column, so with the alias only SUCCEEDED transfers may be
  // requested. showMore spreads the same object, which keeps company, page size and filter equal
  // across pages.
  const variables = {
    companyId,
    take: pageSize,
    ...(hasAlias && { filter: { status: { is: "SUCCEEDED" as const } } }),
  };
  const { data, loading, error, refetch, fetchMore } = useSubventionWalletTransfersListCompanyQuery(
    { variables, fetchPolicy: "cache-and-network" },
  );
  const list = data?.company?.mangopayUser?.defaultWallet?.mangopayBankwireDirectPayInPagination;
  const transfers = presentItems(list?.nodes);

  // These three checks depend on their order: the empty state comes last, so it isn't shown while
  // the list is still loading or has failed to load.
  if (loading && !transfers.length) return <Loader className="mx-auto my-12" />;
  if (error && !transfers.length) return <QueryError size="small" onRetry={() => refetch()} />;
  if (!transfers.length)
    return (
      <EmptyState
        size="small"
        imgSrc={coinImage}
        title={t("SubventionWalletTransfersList.empty.title")}
        message={t("SubventionWalletTransfersList.empty.text")}
      />
    );

  const showMore = async () => {
    setIsFetchingMore(true);
    try {
      // No updateQuery is passed, so joining the new page to the existing rows is left to the
      // cache's merge rules.
      await fetchMore({ variables: { ...variables, skip: pageSize * pages } });
      // Advanced only after success, so that the next press after a failure asks for the same page
      // again.
      setPages(pages + 1);
    } catch (failure) {
      showApiError(failure);
    }
    // Reached after success and failure alike, since the catch doesn't rethrow; otherwise the
    // button would keep its loading look.
    setIsFetchingMore(false);
  };
  const List = hasAlias ? TransfersListBankAlias : TransfersListNoAlias;
  return (
    <>
      <Text className="mb-4">{t("SubventionWalletTransfersList.description")}</Text>
      <List transfers={transfers} />
      {(list?.totalCount ?? 0) > transfers.length && (
        <Button
          fluid
          variant="stroke"
          color="neutral"
          loading={isFetchingMore}
          onClick={() => void showMore()}
          className="mt-4"
        >
          {t("common:buttons.seeMore")}
        </Button>
      )}
    </>
  );
};
