import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import type { GeneralTabFragment } from "./AllowanceGeneralTab.generated";
import { EligiblePicture, eligibleRowClass } from "./EligiblePicture";

/** The only brands where the allowance can be spent. */
export const AdvantageDetailCampaigns = ({
  campaignPagination,
}: Pick<GeneralTabFragment, "campaignPagination">) => {
  const { t } = useTranslation();
  return (
    <section>
      <Text type="heading-4" as="h3" bold className="mb-2">
        {t("AdvantageDetailCampaigns.title")}
      </Text>
      {campaignPagination.nodes.map(({ id, brand }) => (
        <Link
          key={id}
          to="/explore/$campaignId"
          params={{ campaignId: id }}
          className={eligibleRowClass}
        >
          <EligiblePicture src={brand?.logo?.file.url} alt={brand?.name ?? ""} />
          <Text as="span" semibold>
            {brand?.name}
          </Text>
        </Link>
      ))}
    </section>
  );
};
