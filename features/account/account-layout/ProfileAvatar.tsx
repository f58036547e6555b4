/*
 * Shows a person's picture and replaces it in two steps: `PictureUpload` takes the file, then the
 * id it returns goes to the mutation that updates the user. The picture comes from a query of its
 * own unless the caller gives `imgUrl`.
 */
import type { ComponentProps } from "react";
import { Avatar } from "../../../ui/pictures/Avatar";
import { Text } from "../../../ui/text/Text";
import { PictureUpload } from "../../../ui/uploads/PictureUpload";
import { useProfileAvatarQuery, useProfileAvatarUpdateMutation } from "./AccountLayout.generated";

interface ProfileAvatarProps extends Pick<
  ComponentProps<typeof Avatar>,
  "editable" | "imgUrl" | "size" | "variant"
> {
  /** The signed-in person. */
  viewer: { id: string; firstName: string | null; lastName: string | null };
  /** Says the name below. */
  showText?: boolean;
}

/** One's own picture, which a press replaces. */
export const ProfileAvatar = ({
  viewer: { id: userId, firstName, lastName },
  imgUrl,
  showText = false,
  ...look
}: ProfileAvatarProps) => {
  // Runs only from `onSuccess`, since it needs the id of the uploaded picture.
  const [updateAvatar] = useProfileAvatarUpdateMutation();
  // The viewer of the route was read before a change made here.
  const avatarURL = useProfileAvatarQuery().data?.viewer?.avatarURL;
  // A given `imgUrl` wins over the queried picture. While there is neither, `Avatar` has only the
  // names to go by.
  return (
    <div className="flex flex-col items-center gap-4 text-center">
      <PictureUpload
        type="USER_AVATAR"
        onSuccess={({ id: avatarId }) =>
          updateAvatar({ variables: { userId, input: { avatarId } } })
        }
      >
        <Avatar {...look} imgUrl={imgUrl ?? avatarURL} firstName={firstName} lastName={lastName} />
      </PictureUpload>
      {showText && (
        <Text type="heading-3" as="p" className="max-w-full wrap-anywhere">
          {firstName} {lastName}
        </Text>
      )}
    </div>
  );
};
