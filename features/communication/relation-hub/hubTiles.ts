import type { LinkProps } from "@tanstack/react-router";
import {
  DocumentsImage,
  FeedImage,
  MailingImage,
  speaker,
  StarImage,
} from "../../../ui/pictures/pictures";

export interface HubTile {
  /** Where the texts of its title and description begin. */
  texts: string;
  path: NonNullable<LinkProps["to"]>;
  img: string;
  showNewBadge?: boolean;
}

interface HubFeatures {
  isSurveyEnabled: boolean;
  isMailingEnabled: boolean;
}

const channel = (name: string) => `relation.relationChannels.nav.${name}`;

export const channelTiles = ({ isSurveyEnabled, isMailingEnabled }: HubFeatures): HubTile[] => [
  { texts: channel("popular"), path: "/admin/home", img: StarImage },
  { texts: channel("feed"), path: "/admin/feed", img: FeedImage },
  ...(isSurveyEnabled
    ? [
        {
          texts: channel("survey"),
          path: "/admin/relation/survey",
          img: speaker,
          showNewBadge: true,
        } as const,
      ]
    : []),
  ...(isMailingEnabled
    ? [{ texts: channel("newsletter"), path: "/admin/relation/mail", img: MailingImage } as const]
    : []),
];

export const contentTiles: HubTile[] = [
  { texts: "relation.content.nav.articles", path: "/admin/relation/articles", img: FeedImage },
  {
    texts: "relation.content.nav.documents",
    path: "/admin/relation/documents",
    img: DocumentsImage,
  },
];
