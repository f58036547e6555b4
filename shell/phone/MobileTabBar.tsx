/*
 * Draws the fixed bar of tabs at the bottom of the phone. The switches choose the tabs through
 * mobileTabs, and customiseTab applies the company's own menu entries to each.
 */
import { useTranslation } from "react-i18next";
import { useMobileTabBarQuery } from "./MobileTabBar.generated";
import { MobileTabLink } from "./MobileTabLink";
import { customiseTab, mobileTabs } from "./mobileTabs";
import "../../frame/phone/phoneFrame.css";
import { useKeyboardShown } from "./useKeyboardShown";

interface MobileTabBarProps {
  communicationsEnabled: boolean;
  subventionsEnabled: boolean;
}

export const MobileTabBar = (switches: MobileTabBarProps) => {
  const { t } = useTranslation("core");
  const { data } = useMobileTabBarQuery();
  const customisation = data?.viewer?.company?.featureConfig?.menuCustomisation;
  // Until the query answers, or when the customisation is off, the tabs keep their defaults.
  const elements = customisation?.isEnabled ? customisation.elements : [];
  const isKeyboardShown = useKeyboardShown();

  // The bar makes way for the keyboard; this stays below the hooks, which must run on each render.
  if (isKeyboardShown) return null;
  return (
    <nav aria-label={t("components.appMenu.label")} className="phone-bar fixed">
      <div className="flex">
        {mobileTabs(switches).map((tab) => (
          <MobileTabLink key={tab.href} {...customiseTab(tab, elements)} />
        ))}
      </div>
    </nav>
  );
};
