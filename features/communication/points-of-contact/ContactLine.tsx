/*
 * Sets an icon beside a text, which is a link when href is there and plain when it is absent or
 * empty. Linked phones pass through MailAddress just as mails do, since ContactPhone hands its
 * tel: links to this same component. min-w-0 together with wrap-anywhere lets a long address break
 * instead of widening the row.
 */
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { MailAddress } from "../../../ui/text/MailAddress";
import { Text } from "../../../ui/text/Text";

interface ContactLineProps {
  icon: KitIconName;
  /** Absent where the text leads nowhere. */
  href?: string;
  text: string;
}

/** One way to reach somebody. */
export const ContactLine = ({ icon, href, text }: ContactLineProps) => (
  <Text as="div" type="caption" className="flex min-w-0 items-center gap-2 text-neutral-dark">
    <KitIcon name={icon} className="shrink-0 text-neutral-medium" />
    {href ? (
      <a href={href} className="min-w-0 py-1 wrap-anywhere hover:text-primary-dark hover:underline">
        <MailAddress>{text}</MailAddress>
      </a>
    ) : (
      <span className="min-w-0 py-1 wrap-anywhere">{text}</span>
    )}
  </Text>
);
