import { getRouteApi } from "@tanstack/react-router";
import { getDeviceInformation } from "../../core/platform/device";
import { isMobileNative } from "../../core/platform/isMobileNative";
import { supportChat } from "../../core/services/supportChat";
import { env } from "../../core/settings/env";
import { useMountEffect } from "../../core/timing/useMountEffect";
import type { Viewer, ViewerCompany } from "../../frame/session/routerContext";

const route = getRouteApi("/_authenticated-layout");

const describeDevice = async () => {
  const device = await getDeviceInformation();
  supportChat.send("update", {
    manufacturer: device.manufacturer,
    model: device.model,
    platform: device.platform,
    operatingSystem: device.operatingSystem,
    osVersion: device.osVersion,
    webViewVersion: device.webViewVersion,
    iOSVersion: String(device.iOSVersion ?? ""),
    androidSDKVersion: String(device.androidSDKVersion ?? ""),
    isMobileNative: isMobileNative(),
    appVersion: env.APP_VERSION,
    reactEnv: env.APP_ENV,
  });
};

interface SupportChatUserProps {
  viewer: Viewer;
  company: ViewerCompany;
}

/** Lets the support see with whom it speaks, and on what device. */
export const SupportChatUser = ({ viewer, company }: SupportChatUserProps) => {
  const { viewerIntercomHash } = route.useRouteContext();
  const color = company.featureConfig?.identityCustomisation?.colorPrimary ?? undefined;

  useMountEffect(() => {
    if (!supportChat.isAvailable) return;
    supportChat.send("update", {
      hide_default_launcher: true,
      ...(viewerIntercomHash && { user_hash: viewerIntercomHash }),
      action_color: color,
      background_color: color,
      company: { company_id: company.id, name: company.displayName },
      email: viewer.email,
      user_id: viewer.id,
      name: `${viewer.firstName ?? ""} ${viewer.lastName ?? ""}`.trim(),
      isCompanyAdmin: company.viewerIsAdmin,
      companyRole: viewer.companyMembership?.role,
    });
    describeDevice().catch((error: unknown) =>
      console.error("Error updating intercom with device info", error),
    );
  });
  return null;
};
