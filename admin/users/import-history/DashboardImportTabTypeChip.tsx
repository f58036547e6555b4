import { useTranslation } from "react-i18next";
import type { ImportType } from "../../../core/graphql/types.generated";
import { Tag } from "../../../ui/controls/Tag";

const names: Partial<Record<string, string>> = {
  USERS_ADD: "UsersAdd",
  USERS_DEACTIVATE: "UsersDeactivate",
  USERS_EMAILS_EDIT: "UsersEmailsEdit",
  USERS_UPDATE: "UsersUpdate",
  USERS_UPSERT: "UsersUpsert",
};

export const DashboardImportTabTypeChip = ({ type }: { type: ImportType }) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardImportTabTypeChip",
  });
  const name = names[type];
  return <Tag>{name && t(name)}</Tag>;
};
