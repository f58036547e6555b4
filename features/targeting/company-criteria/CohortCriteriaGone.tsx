import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";

interface CohortCriteriaGoneProps {
  name: string;
  onReset: () => void;
  /** The company has deleted the field since, or the application knows no such criterion. */
  reason?: "deleted" | "unknown";
}

const texts = { deleted: "cohortCriteriaGone", unknown: "cohortCriteriaUnknown" } as const;

/**
 * A criterion that can't be chosen any more. It stays until somebody takes it back: without it the
 * audience would be wider than it was chosen.
 */
export const CohortCriteriaGone = ({
  name,
  onReset,
  reason = "deleted",
}: CohortCriteriaGoneProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: `components.${texts[reason]}` });
  return (
    <CohortCriteriaPopover label={name} description={t("label")} isFilled isErrored>
      <CohortCriteriaContent onReset={onReset}>
        <Text>{t("message", { key: name })}</Text>
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
