import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";
import { useCohortManualSelectorPresentQuery } from "./ManualUserSelection.generated";

/** Tells that people who were chosen earlier have left since. */
export const SelectionGoneNotice = ({ userIds }: { userIds: readonly string[] }) => {
  const { t } = useTranslation("cohort");
  // Whoever is ticked from now on is in the list, so is there.
  const [stored] = useState(userIds);
  const { data } = useCohortManualSelectorPresentQuery({
    skip: !stored.length,
    variables: {
      filter: {
        id: { in: [...stored] },
        companyMembership: { state: { exclude: ["DEACTIVATED"] } },
      },
    },
  });
  const count = data ? stored.length - data.usersPagination.totalCount : 0;
  if (count <= 0) return null;
  return (
    <Alert color="warning" role="status">
      {t("components.cohortManualSelector.gone", { count })}
    </Alert>
  );
};
