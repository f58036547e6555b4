import { showApiError } from "../../core/errors/showApiError";
import { useProfileAvatarUpdateMutation } from "../../features/allowances/account-layout/AccountLayout.generated";
import { Avatar } from "../../ui/pictures/Avatar";
import { PictureUpload } from "../../ui/uploads/PictureUpload";
import type { Viewer } from "../start/routerContext";
import { HubProfile } from "./HubProfile";

/** The viewer's picture, which a press replaces, and name. */
export const MobileHubAvatar = ({ viewer }: { viewer: Viewer }) => {
  const [updateAvatar] = useProfileAvatarUpdateMutation({
    onError: (error) => showApiError(error),
  });
  const { id: userId, avatarURL, firstName, lastName } = viewer;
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
