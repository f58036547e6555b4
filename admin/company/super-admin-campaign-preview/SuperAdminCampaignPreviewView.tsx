/*
 * Shows staff a campaign with the same headers and sections as the catalogue, topped by an alert
 * that lists why employees can't see it at the moment. One query delivers the campaign, which is
 * checked for failure, loading and absence before anything is laid out. The description and the
 * offers are loaded as separate modules, and a single Suspense boundary holds back the whole page
 * until both are there.
 */
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { CampaignBrandHeader } from "../../../features/catalog/campaign-page/CampaignBrandHeader";
import { CampaignCoverHeader } from "../../../features/catalog/campaign-page/CampaignCoverHeader";
import { CampaignKeyPointsSection } from "../../../features/catalog/campaign-page/CampaignKeyPointsSection";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { hiddenReasons } from "./hiddenReasons";
import { useSuperAdminCampaignPreviewViewQuery } from "./SuperAdminCampaignPreview.generated";

/**
 * Created at module level: a lazy component made during rendering would be a new type each time
 * and lose its state.
 */
const CampaignDescriptionSection = patientLazy(
  () => import("../../../features/catalog/campaign-page/CampaignDescriptionSection"),
);
const PreviewOffers = patientLazy(() => import("./PreviewOffers"));

/** A campaign as employees would see it, before and after its time too. */
export const SuperAdminCampaignPreviewView = ({ campaignId }: { campaignId: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "superadmin.campaignPreview" });
  // The error view is only for a query that left no data; its retry sends the same query again.
  const { data, loading, error, refetch } = useSuperAdminCampaignPreviewViewQuery({
    variables: { campaignId },
  });
  const campaign = data?.campaign;
  if (error && !data) return <QueryError as="h1" onRetry={() => refetch()} className="m-auto" />;
  // No campaign means the loader while the query runs, and the text for an unknown campaign once
  // it has ended without one.
  if (!campaign)
    return loading ? <PageLoader /> : <Text className="m-auto p-6">{t("notFound")}</Text>;
  // Worked out against the clock of this render, so a page left open does not change by itself
  // when the campaign starts or ends. An empty list leaves the alert out; a draft that has also
  // ended shows two entries.
  const reasons = hiddenReasons(campaign);

  return (
    // Whole at once: on phones the offers, of unknown height, stand above the rest.
    <Suspense fallback={<PageLoader />}>
      <div className="mx-auto flex w-full max-w-7xl flex-col gap-6 pb-10">
        <title>{`${campaign.name} · Plenvo`}</title>
        {reasons.length > 0 && (
          <Alert color="danger" className="mx-4 mt-6 md:mx-8">
            <strong>{t("hidden")}</strong>
            <ul className="list-disc pl-5">
              {reasons.map((reason) => (
                <li key={reason}>{t(`reasons.${reason}`)}</li>
              ))}
            </ul>
          </Alert>
        )}
        <div>
          <CampaignCoverHeader campaign={campaign} loading={loading} />
          <CampaignBrandHeader campaign={campaign} loading={loading} />
        </div>
        <div className="flex flex-col gap-10 px-4 md:px-8 lg:flex-row-reverse">
          <div className="lg:w-92 lg:shrink-0 xl:w-108">
            <PreviewOffers campaignId={campaign.id} offers={campaign.offersPagination.nodes} />
          </div>
          <div className="min-w-0 flex-1">
            <CampaignKeyPointsSection campaign={campaign} hasRemainingDiscountSubventions={false} />
            <Divider />
            <CampaignDescriptionSection campaign={campaign} />
          </div>
        </div>
      </div>
    </Suspense>
  );
};
