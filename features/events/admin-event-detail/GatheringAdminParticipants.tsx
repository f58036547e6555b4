/*
 * Shows the number of invited people on a card, with the access rule as a tag beside it. The
 * number and its warning come from invitedUsers, the wording of the rule from
 * useFormatGatheringAccess. A link leads down to the table of people on the same page.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Card } from "../../../ui/controls/Card";
import { Tag } from "../../../ui/controls/Tag";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { useFormatGatheringAccess } from "../event-access-filter/useFormatGatheringAccess";
import { participationsHeaderId } from "../participations-tables/participationsHeaderId";
import type {
  GatheringAdminInvitedUsersGatheringFragment,
  GatheringAdminSessionDetailsGatheringFragment,
} from "./AdminEventDetail.generated";

interface GatheringAdminParticipantsProps {
  /**
   * Two fragments are joined because the card needs fields of both; the whole object goes to
   * formatGatheringAccess, so dropping either can leave the rule without its data.
   */
  gathering: GatheringAdminInvitedUsersGatheringFragment &
    GatheringAdminSessionDetailsGatheringFragment;
  className?: string;
}

/** How many people the event invites, and by which rule. */
export const GatheringAdminParticipants = ({
  gathering,
  className,
}: GatheringAdminParticipantsProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringAdminParticipants" });
  const { formatGatheringAccess } = useFormatGatheringAccess();
  const { access, invitedUsers } = gathering;
  // When this comes out empty, the tag is left out and the count stands alone.
  const rule = formatGatheringAccess(gathering);

  // The link is a plain anchor, so it works only where an element with participationsHeaderId is
  // on the same page. The warning uses one text twice, as the tooltip and as the icon's label, so
  // that it isn't told by the picture alone. The tag has a lock for the mode "TARGETED" and the
  // people icon for any other, also when access is missing.
  return (
    <Card className={cn("flex flex-col gap-1", className)}>
      <div className="flex items-baseline justify-between gap-4">
        <Text type="caption" className="text-neutral-medium first-letter:uppercase">
          {t("title")}
        </Text>
        <a
          href={`#${participationsHeaderId}`}
          className="text-caption font-semibold text-primary-dark first-letter:uppercase hover:underline"
        >
          {t("link")}
        </a>
      </div>
      <div className="flex items-center justify-between gap-4">
        <div className="flex items-center gap-2">
          <Text type="heading-1" as="p" className="tabular-nums">
            {t("invitedUsersCount", { count: invitedUsers.totalCount })}
          </Text>
          {invitedUsers.hasNotTargetedRegisteredUser && (
            <Tooltip placement="top" label={t("invitedUsersNotInCriteria")}>
              <KitIcon
                name="WarningTriangleOutline"
                size={20}
                className="text-warning"
                label={t("invitedUsersNotInCriteria")}
              />
            </Tooltip>
          )}
        </div>
        {rule && (
          <Tag
            iconLeft={access?.mode === "TARGETED" ? "LockOutline" : "UsersOutline"}
            className="min-w-0"
          >
            {rule}
          </Tag>
        )}
      </div>
    </Card>
  );
};
