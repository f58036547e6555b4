import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

interface GuideLinkProps {
  i18nKey: string;
  href: string | undefined;
  onClick: () => void;
}

/** Leads to an article of the help centre, where there is one. */
export const GuideLink = ({ i18nKey, href, onClick }: GuideLinkProps) =>
  href ? (
    <Text type="caption" className="text-neutral-dark">
      <Translation
        i18nKey={i18nKey}
        components={{ 1: <OutsideLink href={href} onClick={onClick} /> }}
      />
    </Text>
  ) : null;
