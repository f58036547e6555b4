/*
 * Shows a super admin the preview of one campaign, with the id taken from the path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SuperAdminCampaignPreviewView } from "../../../../admin/company/super-admin-campaign-preview/SuperAdminCampaignPreviewView";

const SuperAdminCampaignPreview = () => (
  <SuperAdminCampaignPreviewView campaignId={Route.useParams().campaignId} />
);

export const Route = createLazyFileRoute("/_super-admin-layout/superadmin/preview/$campaignId")({
  component: SuperAdminCampaignPreview,
});
