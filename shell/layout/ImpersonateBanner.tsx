import { useTranslation } from "react-i18next";
import { Button } from "../../ui/controls/Button";
import { KitIcon } from "../../ui/icons/KitIcon";
import { useLogout } from "../../ui/session/useLogout";
import { Text } from "../../ui/text/Text";
import { Translation } from "../../ui/text/Translation";

/** What sticks below the banner has to know its height, which depends on how its words wrap. */
const tellHeight = (banner: HTMLElement) => {
  const { style } = document.documentElement;
  const observer = new ResizeObserver(() =>
    style.setProperty("--banner-height", `${banner.offsetHeight}px`),
  );
  observer.observe(banner);
  return () => {
    observer.disconnect();
    style.removeProperty("--banner-height");
  };
};

export const ImpersonateBanner = () => {
  const { t } = useTranslation();
  const logout = useLogout();
  return (
    <aside
      ref={tellHeight}
      className="impersonate-banner sticky z-20 flex flex-wrap items-center gap-x-6 gap-y-2 bg-error px-4 py-3 text-white md:top-16 md:px-8"
    >
      <div className="flex-1">
        <Text bold className="flex gap-2">
          <KitIcon name="WarningTriangleOutline" className="mt-1 shrink-0" />
          {t("ImpersonateBanner.title")}
        </Text>
        <Text type="caption">
          <Translation i18nKey="ImpersonateBanner.description" />
        </Text>
      </div>
      <Button variant="ghost" color="inverse" size="small" onClick={() => void logout()}>
        {t("ImpersonateBanner.logout")}
      </Button>
    </aside>
  );
};
