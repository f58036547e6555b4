/*
 * Draws the avatar of a contact or of a colleague, whose pictures sit under different fields:
 * picture for a PointOfContact, avatar for a User.
 */
import { Avatar } from "../../../ui/pictures/Avatar";
import type { AvatarPointOfContactFragment } from "./PointsOfContact.generated";

type Picture = AvatarPointOfContactFragment["picture"];

interface Person {
  firstName: string;
  lastName: string;
}

interface ContactCardAvatarProps {
  /** A point of contact, or a colleague. */
  user: Person &
    ({ __typename: "PointOfContact"; picture: Picture } | { __typename: "User"; avatar: Picture });
  className?: string;
}

export const ContactCardAvatar = ({ user, className }: ContactCardAvatarProps) => {
  // The check on __typename is what lets TypeScript read avatar on one side of the union and
  // picture on the other. With no picture, imgUrl is undefined and the names are still passed on.
  const picture = user.__typename === "User" ? user.avatar : user.picture;
  return (
    <Avatar
      size="small"
      variant="rounded_md"
      imgUrl={picture?.file.url}
      alt={`${user.firstName} ${user.lastName}`}
      firstName={user.firstName}
      lastName={user.lastName}
      className={className}
    />
  );
};
