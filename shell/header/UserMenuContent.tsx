/*
 * Fills the opened user menu. The links to screens come from userMenuLinks, followed by the
 * support chat and the help pages where these are available, and by the logout entry at the end.
 * Selecting a link lets the router navigate, while the handlers here add tracking or open what
 * isn't a screen.
 */
import { Link, useMatchRoute } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { openInNewTab } from "../../core/links/openInNewTab";
import { supportChat } from "../../core/services/supportChat";
import { toggleSupportChat } from "../../core/services/toggleSupportChat";
import { links } from "../../core/settings/links";
import { FavoritesVisitOrigin } from "../../features/catalog/favourites/favouriteOrigins";
import { DropdownMenuContent } from "../../ui/overlays/DropdownMenu";
import { DropdownMenuEntry, MenuIconTile } from "../../ui/overlays/DropdownMenuEntry";
import { FaqImage, HelpImage } from "../../ui/pictures/pictures";
import { LogoutEntry } from "./LogoutEntry";
import { userMenuLinks } from "./userMenuLinks";

export const UserMenuContent = () => {
  const { t } = useTranslation();
  // A name from userMenuLinks completes the key: "orders" becomes "navigation.header.menu.orders".
  // A new link therefore needs a text under its name.
  const text = (name: string) => t(`navigation.header.menu.${name}`);
  const matchRoute = useMatchRoute();
  const { track } = useTracking();

  const trackVisit = (to: string) => {
    // Of the links only the favourites are tracked, and not when that page is already open, as no
    // visit begins then.
    if (to === "/favorites" && !matchRoute({ to }))
      track("u_catalog_favorites-page_visit", {
        visit_my_favorites_origin: FavoritesVisitOrigin.userMenu,
      });
  };
  // The tracking is handed over as a callback, which leaves it to toggleSupportChat whether and
  // when a click is counted.
  const toggleChat = () => toggleSupportChat(() => track("u_contact-us_web-menu-contact-us_click"));
  // Reached only from an entry that is drawn when APP_HELP_URL isn't empty, so there is an address
  // to open.
  const openHelp = () => {
    track("u_faq-button_menu_click");
    openInNewTab(links.APP_HELP_URL);
  };

  return (
    <DropdownMenuContent align="end" className="min-w-80 p-2">
      {userMenuLinks.map(({ name, picture, to }) => (
        <DropdownMenuEntry
          key={name}
          textValue={text(name)}
          onSelect={() => trackVisit(to)}
          render={<Link to={to} />}
        >
          <MenuIconTile src={picture} />
          {text(name)}
        </DropdownMenuEntry>
      ))}
      {supportChat.isAvailable && (
        <DropdownMenuEntry textValue={text("help")} onSelect={toggleChat}>
          <MenuIconTile src={HelpImage} />
          {text("help")}
        </DropdownMenuEntry>
      )}
      {links.APP_HELP_URL && (
        <DropdownMenuEntry textValue={text("faq")} onSelect={openHelp}>
          <MenuIconTile src={FaqImage} />
          {text("faq")}
        </DropdownMenuEntry>
      )}
      <LogoutEntry />
    </DropdownMenuContent>
  );
};
