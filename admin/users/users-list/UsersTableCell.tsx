import { useTranslation } from "react-i18next";

/** A plain value, or that there is none. */
export const UsersTableCell = ({ value }: { value: unknown }) => {
  const { t } = useTranslation();
  return value && (typeof value === "string" || typeof value === "number") ? (
    value
  ) : (
    <span className="text-neutral-medium">{t("users.usersTable.lines.notSpecified")}</span>
  );
};
