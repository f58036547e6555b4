import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";
import type { CampaignDescriptionFragment } from "./CampaignPage.generated";

interface CampaignDescriptionSectionProps {
  campaign: CampaignDescriptionFragment;
}

const CampaignDescriptionSection = ({ campaign }: CampaignDescriptionSectionProps) => {
  const { t } = useTranslation();
  const texts = [
    [t("common:theBrand"), campaign.brand.descriptionHTML],
    [t("campaignDetails.description"), campaign.descriptionHTML],
    [t("campaignDetails.instructions"), campaign.instructionsHTML],
  ];
  return (
    <div className="flex flex-col gap-8">
      {texts.map(
        ([title, html]) =>
          html && (
            <section key={title}>
              <Text type="heading-3" as="h2" className="mb-3">
                {title}
              </Text>
              <WysiwygViewer content={html} />
            </section>
          ),
      )}
    </div>
  );
};

export default CampaignDescriptionSection;
