import { useTranslation } from "react-i18next";
import type { CompanyMembershipRole } from "../../../core/graphql/types.generated";
import type { CriterionProps } from "../editor/cohortCriteria";
import { ListCriterion } from "./ListCriterion";
import { roleSchema } from "./roleSchema";

export const CohortCriteriaRole = (props: CriterionProps<CompanyMembershipRole[]>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.roles.values" });
  return (
    <ListCriterion
      {...props}
      name="roles"
      items={[
        { value: "ADMIN", label: t("admin") },
        { value: "MEMBER", label: t("member") },
      ]}
      validationSchema={roleSchema}
    />
  );
};
