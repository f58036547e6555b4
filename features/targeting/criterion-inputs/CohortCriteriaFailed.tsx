import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";

/** In the place of the cards that depend on an answer which did not come. */
export const CohortCriteriaFailed = ({ onRetry }: { onRetry: () => Promise<unknown> }) => {
  const { t } = useTranslation(["cohort", "common"]);
  const [isRetrying, setIsRetrying] = useState(false);
  const retry = () => {
    setIsRetrying(true);
    // The query tells its error by itself, and this card then stays.
    onRetry()
      .catch(() => {})
      .finally(() => setIsRetrying(false));
  };
  return (
    <div
      role="alert"
      className="flex min-h-16 items-center justify-between gap-2 rounded-lg border border-dashed border-neutral-light px-3.5 py-2"
    >
      <Text type="caption" className="text-neutral-medium">
        {t("components.cohortCriteriaFailed")}
      </Text>
      <Button size="small" variant="ghost" loading={isRetrying} onClick={retry}>
        {t("common:queryError.retry")}
      </Button>
    </div>
  );
};
