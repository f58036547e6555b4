/*
 * Shows a fixed navigation bar with a single tab, which leads to the suspended hub. The caller's
 * className is merged in after the bar's own classes.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../ui/cn";
import { MobileTabLink } from "../phone/MobileTabLink";

export const SuspendedBottomMenu = ({ className }: { className?: string }) => {
  const { t } = useTranslation("core");
  return (
    <nav aria-label={t("components.appMenu.label")} className={cn("phone-bar fixed", className)}>
      <div className="flex">
        <MobileTabLink
          labelKey="mobile.hub"
          href="/suspended/hub"
          icon="SpecialSimpleUserOutline"
          currentIcon="SpecialSimpleUserSolid"
        />
      </div>
    </nav>
  );
};
