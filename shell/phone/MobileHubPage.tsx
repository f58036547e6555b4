/*
 * Builds the phone's menu page from a header, the viewer's avatar, a hint about support and the
 * grid of tiles. The viewer and the company come from the authenticated layout, so the page has to
 * be rendered inside it. The hint appears only while the support chat is available, because its
 * link opens that chat.
 */
import { Navigate } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { supportChat } from "../../core/services/supportChat";
import { Alert } from "../../ui/feedback/Alert";
import { useMediaWidth } from "../../ui/hooks/useMediaWidth";
import { CompanyLogo } from "../../ui/pictures/CompanyLogo";
import { Translation } from "../../ui/text/Translation";
import {
  useAuthenticatedUser,
  useSelectedCompany,
} from "../../frame/layout/AuthenticatedLayoutContext";
import { NotificationButton } from "../../frame/header/NotificationButton";
import { MobileAppHeader } from "../../frame/phone/MobileAppHeader";
import { MobileHubAvatar } from "./MobileHubAvatar";
import { HubTiles } from "./HubTiles";

/**
 * The children are optional because the link is handed to Translation as an empty element, which
 * is to put the translated words into it.
 */
const SupportLink = ({ children }: { children?: ReactNode }) => {
  const { track } = useTracking();
  // Records the press, then asks the chat to show itself.
  const contactSupport = () => {
    track("u_mobile-hub-support-link_menu_click");
    supportChat.send("show");
  };
  return (
    <button type="button" className="underline" onClick={contactSupport}>
      {children}
    </button>
  );
};

/** The phone's menu page; wider screens have the side menu instead. */
export const MobileHubPage = () => {
  const { t } = useTranslation();
  const viewer = useAuthenticatedUser();
  const { logoUrl } = useSelectedCompany();
  // Replacing the history entry keeps the back button from returning here and being sent on again.
  // Navigation blockers are passed over, so none can hold a wide screen on this page. The hooks
  // above must stay before this return, as React needs the same ones on each render.
  if (useMediaWidth("tablet")) return <Navigate to="/home" replace ignoreBlocker />;

  // Used both as the document's title, before the product's name, and as the header's.
  const title = t("navigation.menu.items.mobile.hub");

  return (
    <>
      <title>{`${title} · Plenvo`}</title>
      <MobileAppHeader
        logo={<CompanyLogo logoUrl={logoUrl} fitPosition="left" />}
        title={title}
        links={<NotificationButton />}
      />
      <div className="flex flex-col gap-5 p-4">
        <MobileHubAvatar viewer={viewer} />
        {supportChat.isAvailable && (
          <Alert color="primary">
            <Translation
              i18nKey="navigation.menu.hubPage.info"
              components={{
                1: <SupportLink />,
              }}
            />
          </Alert>
        )}
        <HubTiles />
      </div>
    </>
  );
};
