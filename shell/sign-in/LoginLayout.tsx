import { useMatch } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { endPushNotifications } from "../../core/platform/pushNotifications";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { RouteTab } from "../../ui/navigation/RouteTab";
import { RouteTabs } from "../../ui/navigation/RouteTabs";
import { PageTitle } from "../../ui/text/PageTitle";
import { MascotDrawer } from "./MascotDrawer";

// Both tabs fit on the narrowest phones, without their icons.
const tabClass = "max-sm:px-2 max-sm:text-body max-[22rem]:[&_svg]:hidden";

export const LoginLayout = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.loginPage" });
  const companyCode = useMatch({
    from: "/auth/_auth-carousel-layout/login/company-code",
    shouldThrow: false,
  });
  // Also after a session that has ended by itself.
  useMountEffect(() => void endPushNotifications());
  return (
    <>
      <title>{`${t(companyCode ? "tabs.companySSO" : "tabs.login")} · Plenvo`}</title>
      <PageTitle title={t("title")} />
      <RouteTabs className="mt-5 mb-8">
        <RouteTab
          className={tabClass}
          to="/auth/login"
          activeOptions={{ exact: true }}
          icon="UserOutline"
        >
          {t("tabs.login")}
        </RouteTab>
        <RouteTab className={tabClass} to="/auth/login/company-code" icon="SuitCaseOutline">
          {t("tabs.companySSO")}
        </RouteTab>
      </RouteTabs>
      {children}
      {/* Room for the drawer's edge and the mascot on it. */}
      <div className="h-36 shrink-0 md:hidden" />
      <MascotDrawer />
    </>
  );
};
