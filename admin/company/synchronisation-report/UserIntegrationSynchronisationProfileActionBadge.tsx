/*
 * Turns what was done with a profile into a coloured tag, by way of a table of labels and colours.
 */
import { useTranslation } from "react-i18next";
import type { UserIntegrationProfileUserStatus } from "../../../core/graphql/types.generated";
import { Tag, type TagColor } from "../../../ui/controls/Tag";

/**
 * The Record type makes a status without an entry a type error, so the lookup needs no fallback.
 * ASSOCIATED looks the same as UPDATED, in line with the filter that groups the two.
 */
const looks: Record<UserIntegrationProfileUserStatus, [label: string, color: TagColor]> = {
  CREATED: ["created", "neutral"],
  ASSOCIATED: ["updated", "warning"],
  UPDATED: ["updated", "warning"],
  DELETED: ["deleted", "danger"],
  FAILED: ["failed", "danger"],
  SKIPPED: ["skipped", "neutral"],
};

export const UserIntegrationSynchronisationProfileActionBadge = ({
  action,
}: {
  action: UserIntegrationProfileUserStatus;
}) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationProfileActionBadge.labels",
  });
  const [label, color] = looks[action];
  return <Tag color={color}>{t(label)}</Tag>;
};
