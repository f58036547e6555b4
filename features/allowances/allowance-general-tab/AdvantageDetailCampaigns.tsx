/*
 * Lists the campaigns of an allowance as links to their pages, each headed by its brand's logo and
 * name. The campaign's own name is added just where the brand alone wouldn't tell two rows apart.
 */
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
  // The caller checks totalCount before rendering this, as an empty list would leave a bare title.
  const { nodes } = campaignPagination;
  // A brand with several offers stands here several times.
  const isRepeated = (brandId: string | undefined) =>
    nodes.filter(({ brand }) => brand?.id === brandId).length > 1;
  // With campaigns of brands A, A and B, both rows of A show their campaign names and the row of B
  // shows its brand alone.
  return (
    <section>
      <Text type="heading-4" as="h3" bold className="mb-2">
        {t("AdvantageDetailCampaigns.title")}
      </Text>
      {nodes.map(({ id, name, brand }) => (
        <Link
          key={id}
          to="/explore/$campaignId"
          params={{ campaignId: id }}
          className={eligibleRowClass}
        >
          <EligiblePicture src={brand?.logo?.file.url} alt={brand?.name ?? ""} />
          <span className="min-w-0">
            <Text as="span" semibold className="block">
              {brand?.name}
            </Text>
            {isRepeated(brand?.id) && (
              <Text as="span" type="note" className="block text-neutral-medium">
                {name}
              </Text>
            )}
          </span>
        </Link>
      ))}
    </section>
  );
};
