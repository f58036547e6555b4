import { folder, LockImage, SettingsImage } from "../../../ui/pictures/pictures";

/** What stays open to a suspended person. */
export const suspendedLinks = [
  { name: "orders", to: "/suspended/orders", picture: folder },
  { name: "account", to: "/suspended/account", picture: LockImage },
  { name: "settings", to: "/suspended/settings", picture: SettingsImage },
] as const;
