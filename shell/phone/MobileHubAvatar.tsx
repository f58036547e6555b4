import { ProfileAvatar } from "../../features/account/account-layout/ProfileAvatar";
import type { Viewer } from "../../frame/session/routerContext";
import { HubProfile } from "../../frame/phone/HubProfile";

/** The viewer's picture, which a press replaces, and name. */
export const MobileHubAvatar = ({ viewer }: { viewer: Viewer }) => (
  <HubProfile viewer={viewer}>
    <ProfileAvatar editable viewer={viewer} />
  </HubProfile>
);
