import { folder, HeartImage2, LockImage, SettingsImage } from "../../ui/pictures/pictures";

/** The entries of the user menu that lead to a screen. A name is also the end of its text's key. */
export const userMenuLinks = [
  { name: "favorites", picture: HeartImage2, to: "/favorites" },
  { name: "orders", picture: folder, to: "/orders" },
  { name: "account", picture: LockImage, to: "/account" },
  { name: "settings", picture: SettingsImage, to: "/settings" },
] as const;
