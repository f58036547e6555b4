import { Tag } from "../../../ui/controls/Tag";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface KeyPoint {
  icon: KitIconName;
  text: string;
}

interface CampaignKeyPointsBlockProps {
  title: string;
  offerTypeTags: KeyPoint[];
  subventionTag?: KeyPoint | undefined;
}

/** Phones have room for one tag: that the company pays a part. */
export const CampaignKeyPointsBlock = ({
  title,
  offerTypeTags,
  subventionTag,
}: CampaignKeyPointsBlockProps) => (
  <div className="flex flex-wrap items-center gap-2">
    <Text type="heading-4" as="h2" className="mr-2 hidden items-center gap-2 md:flex">
      <KitIcon name="AlignLeftLightOutline" size={20} />
      {title}
    </Text>
    {offerTypeTags.map(
      ({ icon, text }) =>
        text && (
          <Tag key={text} color="black" iconLeft={icon} className="hidden md:inline-flex">
            {text}
          </Tag>
        ),
    )}
    {subventionTag && (
      <Tag color="black" iconLeft={subventionTag.icon}>
        {subventionTag.text}
      </Tag>
    )}
  </div>
);
