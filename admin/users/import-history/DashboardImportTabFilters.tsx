import { useTranslation } from "react-i18next";
import type { ImportStatus, ImportType } from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useDashboardImportTabFiltersQuery } from "./DashboardImportTabFilters.generated";
import { FilterMenu } from "./FilterMenu";
import type { ImportHistoryFilter } from "./importHistorySearch";
import { NewImportMenu } from "./NewImportMenu";

interface DashboardImportTabFiltersProps {
  value: ImportHistoryFilter;
  /** Hears the whole filter after each change. */
  onChange: (filter: ImportHistoryFilter) => void;
}

const types: [ImportType, string][] = [
  ["USERS_ADD", "UsersAdd"],
  ["USERS_DEACTIVATE", "UsersDeactivate"],
  ["USERS_EMAILS_EDIT", "UsersEmailsEdit"],
  ["USERS_UPDATE", "UsersUpdate"],
  ["USERS_UPSERT", "UsersUpsert"],
];
const statuses: [ImportStatus, string][] = [
  ["CANCELLED", "Cancelled"],
  ["DONE", "Done"],
  ["ERROR", "Error"],
  ["IN_PROGRESS", "InProgress"],
  ["PENDING", "Pending"],
  ["TO_CHECK", "ToCheck"],
];

/** Narrows the history down, and begins something new. */
export const DashboardImportTabFilters = ({ value, onChange }: DashboardImportTabFiltersProps) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardImportTabFilters",
  });
  const { id: companyId, features } = useSelectedCompany();
  const { data } = useDashboardImportTabFiltersQuery({
    variables: { companyId },
    fetchPolicy: "cache-and-network",
  });
  const change = <Name extends keyof ImportHistoryFilter>(
    name: Name,
    next: ImportHistoryFilter[Name],
  ) => onChange({ ...value, [name]: next });

  return (
    <div className="flex flex-wrap items-center gap-3 p-4">
      <FilterMenu
        label={t("placeholders.type")}
        allLabel={t("selectTypeOptions.all")}
        options={types.map(([type, name]) => ({
          value: type,
          label: t(`selectTypeOptions.${name}`),
        }))}
        value={value.type}
        onChange={(next) => change("type", next)}
      />
      <FilterMenu
        label={t("placeholders.administrator")}
        allLabel={t("selectAdminOptions.all")}
        options={(data?.company?.importsAdmins ?? []).map(({ id, firstName, lastName }) => ({
          value: id,
          label: `${firstName} ${lastName}`,
        }))}
        value={value.userId}
        onChange={(next) => change("userId", next)}
      />
      <FilterMenu
        label={t("placeholders.status")}
        allLabel={t("selectStatusOptions.all")}
        options={statuses.map(([status, name]) => ({
          value: status,
          label: t(`selectStatusOptions.${name}`),
        }))}
        value={value.status}
        onChange={(next) => change("status", next)}
      />
      {!features.blockCreateUpdateUser && <NewImportMenu companyId={companyId} />}
    </div>
  );
};
