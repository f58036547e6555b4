/*
 * Draws the grid of tiles on the phone's menu page. Two queries and the selected company's
 * features decide which links hubLinks gives, and customiseHubLink then puts the company's own
 * names and pictures over them. Help, questions and logging out follow as tiles of their own,
 * since they run an action instead of opening a route; the company's menu entries don't touch
 * them.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { openInNewTab } from "../../core/links/openInNewTab";
import { supportChat } from "../../core/services/supportChat";
import { toggleSupportChat } from "../../core/services/toggleSupportChat";
import { links } from "../../core/settings/links";
import { ButtonImage, FaqImage, HelpImage } from "../../ui/pictures/pictures";
import { useLogout } from "../../ui/session/useLogout";
import { useSelectedCompany } from "../../frame/layout/AuthenticatedLayoutContext";
import { HubTile } from "../../frame/phone/HubTile";
import { customiseHubLink, hubLinks } from "./hubLinks";
import {
  useMobileHubPageMenuCustomisationQuery,
  useMobileHubPageQuery,
} from "./MobileHubPage.generated";

export const HubTiles = () => {
  // Both namespaces are needed: most labels are in the first, but the events tile asks for
  // common:gathering.
  const { t } = useTranslation(["translation", "common"]);
  const { track } = useTracking();
  const logout = useLogout();
  const { features, featureConfig } = useSelectedCompany();
  const company = useMobileHubPageQuery().data?.viewer?.company;
  const customisation =
    useMobileHubPageMenuCustomisationQuery().data?.viewer?.company?.featureConfig
      ?.menuCustomisation;
  // Entries of a customisation that is switched off are ignored, and an empty list leaves each
  // tile as it is.
  const elements = customisation?.isEnabled ? customisation.elements : [];

  // Survey and games wait for the query, so their tiles are missing until it answers. Games need
  // both a total above zero and the feature switched on: 4 games with the feature off show no
  // tile.
  const tiles = hubLinks({
    hasSurvey: !!company?.activeSurvey,
    hasGames: !!company?.gamesPagination.totalCount && (features?.games ?? false),
    hasEvents: featureConfig?.gathering?.isEnabled ?? false,
  });
  // Used only by the tile below that appears when the help address is set.
  const openHelp = () => {
    track("u_faq-button_menu_click");
    openInNewTab(links.APP_HELP_URL);
  };

  return (
    <div className="grid grid-cols-2 gap-3">
      {tiles.map((tile) => {
        // Only an undefined label falls back to the translation, so an empty one from the company
        // stays empty. labelKey is untouched by the customisation and so serves as a stable key.
        const { labelKey, label, to, picture, event } = customiseHubLink(tile, elements);
        return (
          <HubTile
            key={labelKey}
            to={to}
            picture={picture}
            label={label ?? t(labelKey)}
            onPress={event && (() => track(...event))}
          />
        );
      })}
      {supportChat.isAvailable && (
        <HubTile
          picture={HelpImage}
          label={t("navigation.header.menu.help")}
          onPress={() => toggleSupportChat(() => track("u_contact-us_app-menu-contact-us_click"))}
        />
      )}
      {links.APP_HELP_URL && (
        <HubTile picture={FaqImage} label={t("navigation.header.menu.faq")} onPress={openHelp} />
      )}
      <HubTile
        picture={ButtonImage}
        label={t("navigation.header.menu.logOut")}
        onPress={() => void logout()}
      />
    </div>
  );
};
