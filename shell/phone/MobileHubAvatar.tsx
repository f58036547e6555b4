import { ProfileAvatar } from "../../features/allowances/account-layout/ProfileAvatar";
import type { Viewer } from "../start/routerContext";
import { HubProfile } from "./HubProfile";

/** The viewer's picture, which a press replaces, and name. */
export const MobileHubAvatar = ({ viewer }: { viewer: Viewer }) => (
  <HubProfile viewer={viewer}>
    <ProfileAvatar editable viewer={viewer} />
  </HubProfile>
);
