/*
 * Opens a dropdown from the person's avatar and first name. The entries come from suspendedLinks,
 * whose names serve as React keys and translation keys and whose targets become router links. A
 * help entry follows when the support chat is available, and the logout entry ends the list.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { supportChat } from "../../core/services/supportChat";
import { toggleSupportChat } from "../../core/services/toggleSupportChat";
import { cn } from "../../ui/cn";
import { KitIcon } from "../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuTrigger,
} from "../../ui/overlays/DropdownMenu";
import { DropdownMenuEntry, MenuIconTile } from "../../ui/overlays/DropdownMenuEntry";
import { Avatar } from "../../ui/pictures/Avatar";
import { HelpImage } from "../../ui/pictures/pictures";
import { LogoutEntry } from "../header/LogoutEntry";
import { suspendedLinks } from "../../features/account/suspended-account-hub/suspendedLinks";
import type { SuspendedViewer } from "./suspendedViewer";

interface SuspendedUserMenuProps {
  className?: string;
  viewer: SuspendedViewer;
}

export const SuspendedUserMenu = ({ className, viewer }: SuspendedUserMenuProps) => {
  const { t } = useTranslation();
  // The name "help" gives the key navigation.header.menu.help, so a new name in suspendedLinks
  // needs its text under the same prefix.
  const text = (name: string) => t(`navigation.header.menu.${name}`);

  // The availability of the chat is read during the render and not through a hook, so a change to
  // it shows with the next render. The translated text is passed as textValue too, because the
  // entry's children also hold a picture.
  return (
    <DropdownMenu>
      <DropdownMenuTrigger
        className={cn("flex h-12 items-center gap-2 rounded-lg pr-2 font-semibold", className)}
      >
        <Avatar
          size="small"
          imgUrl={viewer.avatarURL}
          firstName={viewer.firstName}
          lastName={viewer.lastName}
        />
        <span className="max-w-40 truncate">{viewer.firstName}</span>
        <KitIcon name="ChevronDownOutline" />
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end" className="min-w-80 p-2">
        {suspendedLinks.map(({ name, to, picture }) => (
          <DropdownMenuEntry key={name} textValue={text(name)} render={<Link to={to} />}>
            <MenuIconTile src={picture} />
            {text(name)}
          </DropdownMenuEntry>
        ))}
        {supportChat.isAvailable && (
          <DropdownMenuEntry textValue={text("help")} onSelect={() => toggleSupportChat()}>
            <MenuIconTile src={HelpImage} />
            {text("help")}
          </DropdownMenuEntry>
        )}
        <LogoutEntry />
      </DropdownMenuContent>
    </DropdownMenu>
  );
};
