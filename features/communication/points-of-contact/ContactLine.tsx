import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface ContactLineProps {
  icon: KitIconName;
  href: string;
  text: string;
}

/** One way to reach somebody. */
export const ContactLine = ({ icon, href, text }: ContactLineProps) => (
  <Text as="div" type="caption" className="flex min-w-0 items-center gap-2 text-neutral-dark">
    <KitIcon name={icon} className="shrink-0 text-neutral-medium" />
    <a href={href} className="min-w-0 truncate py-1 hover:text-primary-dark hover:underline">
      {text}
    </a>
  </Text>
);
