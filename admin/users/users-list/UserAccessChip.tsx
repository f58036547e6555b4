/*
 * Reduces a row's deactivation date, status and role to one access value, which selects both the
 * colour and the text of the tag.
 */
import { useTranslation } from "react-i18next";
import { Tag, type TagColor } from "../../../ui/controls/Tag";
import type { UsersTableRow } from "./usersTableRow";

type Access = "admin" | "deactivated" | "invited" | "toInvite" | "user";

const colors: Record<Access, TagColor> = {
  admin: "info",
  deactivated: "danger",
  invited: "neutral",
  toInvite: "warning",
  user: "success",
};

const accessOf = ({
  deactivatedAt,
  status,
  role,
}: Pick<UsersTableRow, "deactivatedAt" | "role" | "status">): Access => {
  // Comes first because it outweighs the status: an INVITED member with a deactivation date shows
  // as deactivated, not as invited.
  if (deactivatedAt) return "deactivated";
  if (status === "INVITED") return "invited";
  if (status === "CREATED") return "toInvite";
  if (status === "ARCHIVED" || status === "BANNED") return "deactivated";
  // The role matters only for those whom no check above has caught.
  return role === "ADMIN" ? "admin" : "user";
};

/** Where a member stands. */
export const UserAccessChip = (row: Parameters<typeof accessOf>[0]) => {
  const { t } = useTranslation();
  const access = accessOf(row);
  return <Tag color={colors[access]}>{t(`users.usersTable.access.${access}`)}</Tag>;
};
