/*
 * Builds the standard employees' menu with translated labels. Entries whose feature is off are
 * marked as hidden, not left out, because userMenuItems looks up these marks by href for a
 * company's own menu too, and does the filtering itself.
 */
import type { TFunction } from "i18next";
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import type { MenuElement } from "./menuElement";

/**
 * The name only completes the translation key of the label and isn't passed on.
 */
type Item = Pick<MenuElement, "icon" | "href" | "hidden"> & { name: string; aliases?: string[] };

/** The employees' menu of a company that has arranged none of its own. */
export const defaultUserMenuItems = (
  t: TFunction<"core">,
  { features, featureConfig, activeSurvey, gameCount }: AppMenuFragment,
): MenuElement[] => {
  // Games need both the switch and at least one game; a missing count is taken as 0.
  const hasGames = features?.games && (gameCount?.totalCount ?? 0) > 0;
  const items: Item[] = [
    { name: "home", icon: "HOME", href: "/home", hidden: !features?.communication },
    { name: "survey", icon: "COMMUNICATION", href: "/survey", hidden: !activeSurvey },
    { name: "games", icon: "GAME", href: "/game", hidden: !hasGames },
    { name: "catalog", icon: "SEARCH", href: "/discover", aliases: ["/catalog", "/explore"] },
    { name: "benefits", icon: "ADVANTAGE", href: "/advantages", hidden: !features?.subventions },
    { name: "feed", icon: "FEED", href: "/feed", hidden: !features?.communication },
    {
      name: "gathering",
      icon: "CALENDAR",
      href: "/gathering",
      hidden: !featureConfig?.gathering?.isEnabled,
    },
  ];
  // Ids are counted before anything is filtered out, so the catalog keeps "3" whichever features
  // are on.
  return items.map(({ name, aliases = [], ...item }, position) => ({
    ...item,
    id: String(position),
    label: t(`components.appMenu.userItems.${name}`),
    aliases,
  }));
};
