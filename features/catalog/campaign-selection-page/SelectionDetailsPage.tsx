/*
 * Loads a selection by its id and shows its cover, description and campaigns. The early returns
 * settle the cases in order: no id, first load, nothing found. What remains is either a selection
 * or an error, and the campaigns are queried by their own list once the selection's id is known.
 */
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { SelectionCover } from "../../../ui/pictures/SelectionCover";
import { useSelectionDetailsPageQuery } from "./CampaignSelectionPage.generated";
import { SelectionCampaignsList } from "./SelectionCampaignsList";
import { SelectionDescription } from "./SelectionDescription";
import { SelectionDetailsPageSkeleton } from "./SelectionDetailsPageSkeleton";

export const SelectionDetailsPage = ({ campaignSelectionId }: { campaignSelectionId: string }) => {
  const { data, loading, error, refetch } = useSelectionDetailsPageQuery({
    variables: { campaignSelectionId },
    skip: !campaignSelectionId,
  });
  // The skipped query reports neither loading nor data, so without this line a missing id would
  // end in the not-found page.
  if (!campaignSelectionId) return null;
  // Data that is already there stays on screen during a reload.
  if (loading && !data) return <SelectionDetailsPageSkeleton />;
  const selection = data?.campaignSelection;
  // Only an answer without an error proves that the selection doesn't exist; a failed query gets a
  // retry instead.
  if (!selection && !error) return <NotFoundPage backTo="/discover" />;

  return (
    <>
      <MobileAppHeader backTo="/discover" />
      {selection ? (
        <div className="pb-10">
          <title>{`${selection.name} · Plenvo`}</title>
          {selection.cover && <SelectionCover cover={selection.cover} />}
          <PageColumn className="gap-8 md:gap-8">
            {selection.description && <SelectionDescription selection={selection} />}
            <SelectionCampaignsList selectionId={selection.id} selectionName={selection.name} />
          </PageColumn>
        </div>
      ) : (
        <QueryError as="h1" className="m-auto" onRetry={() => refetch()} />
      )}
    </>
  );
};
