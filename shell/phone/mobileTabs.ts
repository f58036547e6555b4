import type { MenuCustomisationIcon } from "../../core/graphql/types.generated";
import type { AppMenuEntryFragment } from "../../core/graphql/RootIndex.generated";
import type { IconName } from "../../ui/icons/Icon";
import type { KitIconName } from "../../ui/icons/KitIcon";
import { appMenuIconNames } from "../menu/appMenuIconNames";

/** The icons that a company may give a tab: all of the menu's but two. */
const menuIconNames: Record<MenuCustomisationIcon, IconName | undefined> = {
  ...appMenuIconNames,
  SHOP: undefined,
  SPARKS: undefined,
};

export const tabBarKitIconNames = [
  "AdvantageOutline",
  "HomeOutline",
  "FeedOutline",
  "SpecialSearchOutline",
  "SpecialSimpleUserOutline",
] as const satisfies KitIconName[];
type TabKitIconName = (typeof tabBarKitIconNames)[number];

interface TabSwitches {
  communicationsEnabled: boolean;
  subventionsEnabled: boolean;
}

export interface MobileTab {
  /** A text of the menus; a company's own label comes before it. */
  labelKey: string;
  label?: string;
  href: "/home" | "/discover" | "/advantages" | "/feed" | "/hub" | "/suspended/hub";
  icon: TabKitIconName | IconName;
  currentIcon?: KitIconName;
}

export const mobileTabs = ({ communicationsEnabled, subventionsEnabled }: TabSwitches) => {
  const tabs: (MobileTab & { hidden?: boolean })[] = [
    {
      labelKey: "desktop.home",
      href: "/home",
      icon: "HomeOutline",
      currentIcon: "HomeSolid",
      hidden: !communicationsEnabled,
    },
    {
      labelKey: "mobile.discover",
      href: "/discover",
      icon: "SpecialSearchOutline",
      currentIcon: "SpecialSearchSolid",
    },
    {
      labelKey: "desktop.advantages",
      href: "/advantages",
      icon: "AdvantageOutline",
      currentIcon: "AdvantageSolid",
      hidden: !subventionsEnabled,
    },
    {
      labelKey: "desktop.feed",
      href: "/feed",
      icon: "FeedOutline",
      currentIcon: "FeedSolid",
      hidden: !communicationsEnabled,
    },
    {
      labelKey: "mobile.hub",
      href: "/hub",
      icon: "SpecialSimpleUserOutline",
      currentIcon: "SpecialSimpleUserSolid",
    },
  ];
  return tabs.filter(({ hidden }) => !hidden);
};

type CustomElement = Pick<AppMenuEntryFragment, "href" | "label" | "icon">;

/** A tab with the name and the icon that the company gave its page; its place never changes. */
export const customiseTab = (tab: MobileTab, elements: readonly CustomElement[]): MobileTab => {
  const element = elements.find(({ href }) => href === tab.href);
  if (!element) return tab;
  const { labelKey, href } = tab;
  return {
    labelKey,
    href,
    ...(element.label && { label: element.label }),
    icon: (element.icon && menuIconNames[element.icon]) || tab.icon,
  };
};
