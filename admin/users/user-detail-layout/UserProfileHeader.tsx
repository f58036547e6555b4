/*
 * Draws the top of a member's page from a single membership. The functions of userStanding read
 * from it the status, the latest event, the invitation and the actions allowed, and two hooks
 * carry out those actions. The header keeps no state of its own: the hooks report when a request
 * is running, and the buttons show it.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Tag } from "../../../ui/controls/Tag";
import { Avatar } from "../../../ui/pictures/Avatar";
import { Text } from "../../../ui/text/Text";
import { CopyEmailAddressButton } from "./CopyEmailAddressButton";
import { useAccessToggle } from "./useAccessToggle";
import { useInvitation } from "./useInvitation";
import type { CompanyMembershipUserInfosFragment } from "./UserDetailLayout.generated";
import { accessOptions, chipOf, invitationOf, latestEvent } from "./userStanding";

interface UserProfileHeaderProps {
  membership: CompanyMembershipUserInfosFragment;
}

/** Who a member is, where they stand, and what can be done about their access. */
export const UserProfileHeader = ({ membership }: UserProfileHeaderProps) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.header" });
  const { firstName, lastName, email, avatar } = membership.user;
  // Inviting works on the user, while switching access below works on the membership, hence the
  // different arguments.
  const { invite, isInviting } = useInvitation(membership.user);
  const { toggleAccess, isToggling } = useAccessToggle(membership);
  // toggle is the name of the action on offer and also part of its text key, as in
  // "actions.<toggle>.label". When it is falsy there is no such button.
  const { canBeInvited, toggle } = accessOptions(membership);
  // The key is taken out under another name because it chooses the status text. What is left is
  // spread on the Tag, where a key would be taken by React and not passed on as a prop.
  const { key: chip, ...chipLook } = chipOf(membership);
  const event = latestEvent(membership);
  // Two separate questions hang on this. Any invitation turns the label from sending to renewing,
  // but only one that is "ACTIVE" gives the button its lighter look. An invitation with another
  // status therefore reads as a renewal on a plain button.
  const invitation = invitationOf(membership);

  // The block of buttons is left out as a whole when neither action is allowed, so that no empty
  // column takes up space beside the name.
  return (
    <div className="flex flex-col gap-4 lg:flex-row lg:items-center lg:justify-between">
      <div className="flex min-w-0 items-start gap-4 sm:items-center">
        <Avatar
          size="medium"
          variant="circle"
          firstName={firstName}
          lastName={lastName}
          imgUrl={avatar?.file.url}
        />
        <div className="min-w-0">
          <div className="flex flex-wrap items-center gap-x-3 gap-y-1">
            <Text type="heading-2" as="h2" bold className="wrap-anywhere">
              {firstName} {lastName}
            </Text>
            <Tag {...chipLook}>{t(`status.${chip}`)}</Tag>
          </div>
          <Text as="div" className="text-neutral-medium">
            <CopyEmailAddressButton email={email} /> (
            {t(`events.${event.key}`, { date: event.date })})
          </Text>
        </div>
      </div>
      {(canBeInvited || toggle) && (
        <div className="flex flex-none flex-col gap-3 sm:flex-row lg:justify-end">
          {canBeInvited && (
            <Button
              fluid
              iconLeft="MailOutline"
              variant={invitation?.status === "ACTIVE" ? "stroke" : "plain"}
              loading={isInviting}
              onClick={() => void invite()}
              className="lg:w-auto"
            >
              {t(`actions.${invitation ? "renewInvitation" : "sendInvitation"}.label`)}
            </Button>
          )}
          {toggle && (
            <Button
              fluid
              variant="stroke"
              color="neutral"
              loading={isToggling}
              onClick={() => void toggleAccess()}
              className="lg:w-auto"
            >
              {t(`actions.${toggle}.label`)}
            </Button>
          )}
        </div>
      )}
    </div>
  );
};
