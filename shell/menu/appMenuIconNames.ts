import type { MenuCustomisationIcon } from "../../core/graphql/types.generated";
import type { IconName } from "../../ui/icons/Icon";

/** What a company's choice of icon looks like; each one has a filled form. */
export const appMenuIconNames = {
  ADVANTAGE: "advantage",
  CALENDAR: "calendar",
  COMMUNICATION: "communication",
  DEAL: "deal",
  FEED: "feed",
  GAME: "game",
  GIFT: "gift",
  GRID: "gridColumn",
  HOME: "home",
  NEWSPAPER: "newspaper",
  SEARCH: "search",
  SPARKS: "sparks",
  SHOP: "shop",
  SUBVENTION: "subvention",
  SUITCASE: "suitcase",
  USERS: "users",
} as const satisfies Record<MenuCustomisationIcon, IconName>;
