/*
 * Lists the links of the phone's menu page and lets a company rename them and change their
 * pictures. hubLinks builds the list from what the company has, in the order in which it is shown;
 * customiseHubLink then takes one link and the company's menu entries and gives the link to draw.
 * Neither changes what it is given, so both can run on each render.
 */
import type { LinkProps } from "@tanstack/react-router";
import type { AppMenuEntryFragment } from "../../core/graphql/RootIndex.generated";
import type { MenuCustomisationIcon } from "../../core/graphql/types.generated";
import { FavoritesVisitOrigin } from "../../features/catalog/favourites/favouriteOrigins";
import {
  folder,
  GamepadImage,
  HeartImage2,
  hubEventsImage,
  hubIdeaImage,
  LockImage,
  SettingsImage,
  SparksImage,
  speaker,
} from "../../ui/pictures/pictures";

/** The pictures that a company's choice of icon stands for here. */
const hubIconImages: Partial<Record<MenuCustomisationIcon, string>> = {
  CALENDAR: hubEventsImage,
  GAME: GamepadImage,
  HOME: HeartImage2,
  SPARKS: SparksImage,
};

interface HubLink {
  /**
   * A translation key, with its namespace in front where that isn't the default; it is also the
   * tile's key in the grid, so it must be unique.
   */
  labelKey: string;
  /**
   * Set only by a company's entry, and then shown instead of the translation.
   */
  label?: string;
  to: NonNullable<LinkProps["to"]>;
  picture: string;
  /** What a press is called in the statistics, and what it says there. */
  event?: [name: string, properties?: Record<string, string>];
}

interface HubFeatures {
  hasSurvey: boolean;
  hasGames: boolean;
  hasEvents: boolean;
}

const menu = "navigation.header.menu";

export const hubLinks = ({ hasSurvey, hasGames, hasEvents }: HubFeatures): HubLink[] => {
  // Gives a list of one or none, so that spreading it leaves no gap. Without a survey the first
  // spread adds nothing, and the list starts with games or favourites.
  const when = (isShown: boolean, link: HubLink) => (isShown ? [link] : []);
  return [
    ...when(hasSurvey, { labelKey: `${menu}.survey`, to: "/survey", picture: speaker }),
    ...when(hasGames, { labelKey: `${menu}.games`, to: "/game", picture: GamepadImage }),
    {
      labelKey: `${menu}.favorites`,
      to: "/favorites",
      picture: HeartImage2,
      event: [
        "u_catalog_favorites-page_visit",
        { visit_my_favorites_origin: FavoritesVisitOrigin.userMenu },
      ],
    },
    { labelKey: `${menu}.orders`, to: "/orders", picture: folder },
    ...when(hasEvents, { labelKey: "common:gathering", to: "/gathering", picture: hubEventsImage }),
    { labelKey: `${menu}.account`, to: "/account", picture: LockImage },
    { labelKey: `${menu}.settings`, to: "/settings", picture: SettingsImage },
    {
      labelKey: `${menu}.idea`,
      to: "/suggestion",
      picture: hubIdeaImage,
      event: ["u_idea-submit_menu_click"],
    },
  ];
};

type CustomElement = Pick<AppMenuEntryFragment, "href" | "label" | "icon">;

/** A tile with the company's own name, even an empty one, and picture. */
export const customiseHubLink = (link: HubLink, elements: readonly CustomElement[]): HubLink => {
  // The paths must be equal to the letter, and the first match wins. A null label keeps the
  // translation, while "" replaces it. An icon without a picture in hubIconImages keeps the link's
  // own, whereas GAME on the orders entry turns the folder into the gamepad.
  const element = elements.find(({ href }) => href === link.to);
  if (!element) return link;
  return {
    ...link,
    ...(element.label !== null && { label: element.label }),
    picture: (element.icon && hubIconImages[element.icon]) || link.picture,
  };
};
