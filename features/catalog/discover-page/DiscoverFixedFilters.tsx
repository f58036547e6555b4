import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { DiscoverFixedFilterTile } from "./DiscoverFixedFilterTile";
import {
  CandleImage,
  CategoriesPreviewImage1,
  CategoriesPreviewImage2,
  ClapperboardImage,
  EarthGlobeImage,
  PaintRollerImage,
} from "./pictures";

const defaultRadiusKm = 50;

export const DiscoverFixedFilters = () => {
  const { t } = useTranslation();
  const { track } = useTracking();
  return (
    <div className="grid grid-cols-2 gap-3 md:gap-6">
      <DiscoverFixedFilterTile
        description={t("discover.fixedFilters.aroundMe.description")}
        filterLabel={t("discover.fixedFilters.aroundMe.label.desktop")}
        navigation={{ to: "/catalog", search: { radius: defaultRadiusKm } }}
      >
        <img src={EarthGlobeImage} alt="" className="size-14 lg:size-24" />
      </DiscoverFixedFilterTile>
      <DiscoverFixedFilterTile
        description={t("discover.categories.description")}
        filterLabel={t("discover.categories.label")}
        navigation={{ to: "/catalog" }}
        onClick={() =>
          track("u_catalog_discover-page-allperks-button_click", { all_perks_button: "middle" })
        }
      >
        {[CandleImage, ClapperboardImage, PaintRollerImage].map((picture) => (
          <img key={picture} src={picture} alt="" className="size-11 lg:hidden" />
        ))}
        <img src={CategoriesPreviewImage1} alt="" className="h-24 max-lg:hidden" />
        <img src={CategoriesPreviewImage2} alt="" className="h-24 max-xl:hidden" />
      </DiscoverFixedFilterTile>
    </div>
  );
};
