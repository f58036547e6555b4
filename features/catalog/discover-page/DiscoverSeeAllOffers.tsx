import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Text } from "../../../ui/text/Text";
import { BucketWithThingsImage } from "./pictures";

export const DiscoverSeeAllOffers = () => {
  const { t } = useTranslation();
  const { track } = useTracking();
  const isTablet = useMediaWidth("tablet");
  return (
    <section className="flex flex-col items-center gap-5 rounded-2xl bg-neutral-lightest px-6 py-8 text-center md:py-10">
      <img src={BucketWithThingsImage} alt="" width={160} height={144} />
      <Text type="heading-3" as="h2" className="text-balance">
        {t("discover.seeAllOffers.label")}
      </Text>
      <ButtonLink
        to="/catalog"
        search={{}}
        iconRight={isTablet ? undefined : "ArrowRightOutline"}
        onClick={() =>
          track("u_catalog_discover-page-allperks-button_click", { all_perks_button: "bottom" })
        }
      >
        {t("discover.seeAllOffers.button.label")}
      </ButtonLink>
    </section>
  );
};
