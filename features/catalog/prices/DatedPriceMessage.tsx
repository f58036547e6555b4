import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";
import type { useDatedPrice } from "./useDatedPrice";

/** Says why the chosen day has no price. */
export const DatedPriceMessage = ({
  unavailable,
  failed,
  retry,
}: Pick<ReturnType<typeof useDatedPrice>, "unavailable" | "failed" | "retry">) => {
  const { t } = useTranslation();
  if (unavailable)
    return (
      <Text type="caption" role="alert" semibold className="text-error">
        {t("offerProductAction.dateError.noData")}
      </Text>
    );
  if (!failed) return null;
  return (
    <div role="alert" className="flex flex-wrap items-center justify-between gap-2">
      <Text type="caption" semibold className="text-error">
        {t("offerProductAction.dateError.failed")}
      </Text>
      <Button
        variant="stroke"
        color="neutral"
        size="small"
        onClick={() => void retry().catch(() => {})}
      >
        {t("common:queryError.retry")}
      </Button>
    </div>
  );
};
