import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { writeEmail } from "../../core/links/writeEmail";
import { toggleSupportChat } from "../../core/services/toggleSupportChat";
import { KitIcon } from "../../ui/icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from "../../ui/overlays/DropdownMenu";
import { helpEntries, type HelpEntry } from "./helpEntries";
import { HelpMenuTrigger, type HelpMenuProps } from "./HelpMenuTrigger";
import { PathLink } from "./PathLink";

const linkTo = ({ href, blank }: HelpEntry) =>
  href ? <PathLink href={href} blank={blank} /> : undefined;

const HelpMenuDropdown = ({ mode }: HelpMenuProps) => {
  const { t } = useTranslation("core");
  const { track } = useTracking();
  const text = (name: string) => t(`components.appMenu.userItems.${name}`);

  const follow = ({ href, email, event }: HelpEntry) => {
    if (!href && !email) return toggleSupportChat(() => track(event));
    track(event);
    if (email) writeEmail(email);
  };

  return (
    <DropdownMenu defaultOpen>
      <DropdownMenuTrigger render={<HelpMenuTrigger mode={mode} />} />
      <DropdownMenuContent side="top" sideOffset={8} className="w-80 p-2">
        {helpEntries[mode]
          .filter(({ isShown = true }) => isShown)
          .map((entry) => (
            <DropdownMenuItem
              key={entry.name}
              textValue={text(entry.name)}
              className="min-h-11 gap-3 px-3 font-semibold"
              onSelect={() => follow(entry)}
              render={linkTo(entry)}
            >
              <KitIcon name={entry.icon} size={20} />
              {text(entry.name)}
            </DropdownMenuItem>
          ))}
      </DropdownMenuContent>
    </DropdownMenu>
  );
};

export default HelpMenuDropdown;
