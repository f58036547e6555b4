/*
 * Shows a user's status as a coloured tag with a translated label.
 */
import { useTranslation } from "react-i18next";
import type { UserStatus } from "../../../core/graphql/types.generated";
import { Tag, type TagColor } from "../../../ui/controls/Tag";

/**
 * As a full Record, it stops compiling when UserStatus gains a member without a colour.
 */
const colors: Record<UserStatus, TagColor> = {
  ACTIVATED: "success",
  ARCHIVED: "warning",
  BANNED: "danger",
  CREATED: "info",
  INVITED: "info",
};

export const UserStatusChip = ({ status }: { status: UserStatus }) => {
  const { t } = useTranslation("common");
  return <Tag color={colors[status]}>{t(`enums.userStatus.${status}`)}</Tag>;
};
