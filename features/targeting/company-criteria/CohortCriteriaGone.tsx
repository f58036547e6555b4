import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";

/**
 * A criterion on a field that the company has deleted since. It stays until somebody takes it back:
 * without it the audience would be wider than it was chosen.
 */
export const CohortCriteriaGone = ({ name, onReset }: { name: string; onReset: () => void }) => {
  const { t } = useTranslation("cohort", { keyPrefix: "components.cohortCriteriaGone" });
  return (
    <CohortCriteriaPopover label={name} description={t("label")} isFilled isErrored>
      <CohortCriteriaContent onReset={onReset}>
        <Text>{t("message", { key: name })}</Text>
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
