import { useTranslation } from "react-i18next";
import { CheckFilter } from "./CheckFilter";

interface StatusFilterProps<Status extends string> {
  component: "AdminBeneficiaryProofsFilters" | "AdminUsersProofsFilters";
  /** What an approved request's status is called. */
  approved: Status;
  chosen: readonly Status[];
  onChange: (statuses: Status[]) => void;
}

export const StatusFilter = <Status extends string>({
  component,
  approved,
  chosen,
  onChange,
}: StatusFilterProps<Status | "PENDING" | "REJECTED">) => {
  const { t } = useTranslation("adminUsers", { keyPrefix: `components.${component}` });
  return (
    <CheckFilter
      label={t("status.label")}
      options={[
        { value: approved, label: t("status.approved") },
        { value: "PENDING", label: t("status.pending") },
        { value: "REJECTED", label: t("status.rejected") },
      ]}
      chosen={chosen}
      onChange={onChange}
    />
  );
};
