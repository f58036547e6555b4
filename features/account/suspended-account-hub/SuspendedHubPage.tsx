/*
 * Shows a suspended person a menu of tiles on narrow windows and sends wider ones on to the orders
 * page. The viewer comes from the route's loader, the links from suspendedLinks, and the tiles for
 * help and logging out act on the spot instead of opening a route.
 */
import { getRouteApi, Navigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { supportChat } from "../../../core/services/supportChat";
import { toggleSupportChat } from "../../../core/services/toggleSupportChat";
import { HubProfile } from "../../../frame/phone/HubProfile";
import { HubTile } from "../../../frame/phone/HubTile";
import { suspendedLinks } from "./suspendedLinks";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Avatar } from "../../../ui/pictures/Avatar";
import { ButtonImage, HelpImage } from "../../../ui/pictures/pictures";
import { useLogout } from "../../../ui/session/useLogout";

/**
 * The id names the pathless layout segment too, which is not part of the address /suspended/hub.
 */
const route = getRouteApi("/_suspended-layout/suspended/hub");

/** The phone's menu page of a person whose account is deactivated. */
export const SuspendedHubPage = () => {
  const { t } = useTranslation();
  const { viewer } = route.useLoaderData();
  const logout = useLogout();
  // Replacing the entry keeps the Back button from landing here and being redirected again. Every
  // hook runs above this return, so their order holds when the window is resized.
  if (useMediaWidth("tablet")) return <Navigate to="/suspended/orders" replace ignoreBlocker />;

  // The names in suspendedLinks double as translation keys: "orders" reads
  // navigation.header.menu.orders.
  const text = (name: string) => t(`navigation.header.menu.${name}`);
  const title = t("navigation.menu.items.mobile.hub");
  const { avatarURL, firstName, lastName } = viewer;
  return (
    <div className="flex flex-col gap-6 p-4">
      <title>{`${title} · Plenvo`}</title>
      <h1 className="sr-only">{title}</h1>
      <HubProfile viewer={viewer}>
        <Avatar imgUrl={avatarURL} firstName={firstName} lastName={lastName} />
      </HubProfile>
      <div className="grid grid-cols-2 gap-3">
        {suspendedLinks.map(({ name, to, picture }) => (
          <HubTile key={name} to={to} picture={picture} label={text(name)} />
        ))}
        {supportChat.isAvailable && (
          <HubTile picture={HelpImage} label={text("help")} onPress={() => toggleSupportChat()} />
        )}
        <HubTile picture={ButtonImage} label={text("logOut")} onPress={() => void logout()} />
      </div>
    </div>
  );
};
