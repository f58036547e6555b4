/*
 * Draws one tab of the phone's bar, an icon over a label, and marks the current one through its
 * icon.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Icon, type IconName } from "../../ui/icons/Icon";
import { KitIcon, type KitIconName } from "../../ui/icons/KitIcon";
import { tabBarKitIconNames, type MobileTab } from "./mobileTabs";

/**
 * Narrows the name's type too, so each icon component receives only names it knows.
 */
const isKitIcon = (icon: KitIconName | IconName): icon is KitIconName =>
  tabBarKitIconNames.some((name) => name === icon);

/**
 * A kit icon changes to currentIcon when active, if there is one; other icons switch to their
 * filled variant. The company's label goes before the translation.
 */
export const MobileTabLink = ({ labelKey, label, href, icon, currentIcon }: MobileTab) => {
  const { t } = useTranslation();
  return (
    <Link to={href} className="phone-tab">
      {({ isActive }) => (
        <>
          {isKitIcon(icon) ? (
            <KitIcon name={(isActive && currentIcon) || icon} size={24} />
          ) : (
            <Icon name={icon} variant={isActive ? "fill" : "default"} />
          )}
          <span className="max-w-full truncate">
            {label ?? t(`navigation.menu.items.${labelKey}`)}
          </span>
        </>
      )}
    </Link>
  );
};
