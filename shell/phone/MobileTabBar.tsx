import { useTranslation } from "react-i18next";
import { cn } from "../../ui/cn";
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
  const elements = customisation?.isEnabled ? customisation.elements : [];
  // Left in the page, the bar doesn't ride above the keyboard.
  const isKeyboardShown = useKeyboardShown();

  return (
    <nav
      aria-label={t("components.appMenu.label")}
      className={cn("phone-bar", isKeyboardShown ? "absolute" : "fixed")}
    >
      <div className="flex">
        {mobileTabs(switches).map((tab) => (
          <MobileTabLink key={tab.href} {...customiseTab(tab, elements)} />
        ))}
      </div>
    </nav>
  );
};
