import { showApiError } from "../../core/errors/showApiError";
import {
  useProfileAvatarQuery,
  useProfileAvatarUpdateMutation,
} from "../../features/allowances/account-layout/AccountLayout.generated";
import { Avatar } from "../../ui/pictures/Avatar";
import { PictureUpload } from "../../ui/uploads/PictureUpload";
import type { Viewer } from "../start/routerContext";
import { HubProfile } from "./HubProfile";

/** The viewer's picture, which a press replaces, and name. */
export const MobileHubAvatar = ({ viewer }: { viewer: Viewer }) => {
  const [updateAvatar] = useProfileAvatarUpdateMutation({
    onError: (error) => showApiError(error),
  });
  // The viewer of the route was read before a change made here.
  const avatarURL = useProfileAvatarQuery().data?.viewer?.avatarURL;
  const { id: userId, firstName, lastName } = viewer;
  return (
    <HubProfile viewer={viewer}>
      <PictureUpload
        type="USER_AVATAR"
        onSuccess={({ id: avatarId }) =>
          void updateAvatar({ variables: { userId, input: { avatarId } } })
        }
      >
        <Avatar editable imgUrl={avatarURL} firstName={firstName} lastName={lastName} />
      </PictureUpload>
    </HubProfile>
  );
};
