import { useTranslation } from "react-i18next";
import type { UserStatus } from "../../../core/graphql/types.generated";
import type { CriterionProps } from "../editor/cohortCriteria";
import { ListCriterion } from "./ListCriterion";
import { statusSchema } from "./statusSchema";

export const CohortCriteriaStatus = (props: CriterionProps<UserStatus[]>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.status.values" });
  return (
    <ListCriterion
      {...props}
      name="status"
      items={[
        { value: "ACTIVATED", label: t("activated") },
        { value: "CREATED", label: t("created") },
        { value: "INVITED", label: t("invited") },
      ]}
      validationSchema={statusSchema}
    />
  );
};
