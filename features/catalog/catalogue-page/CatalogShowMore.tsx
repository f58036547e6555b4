import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { Button } from "../../../ui/controls/Button";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Text } from "../../../ui/text/Text";

interface CatalogShowMoreProps {
  count: number;
  total: number;
  hasNextPage: boolean;
  loading: boolean;
  onShowMore: () => void;
}

/** How much of the results is shown, and the way to more. */
export const CatalogShowMore = ({
  count,
  total,
  hasNextPage,
  loading,
  onShowMore,
}: CatalogShowMoreProps) => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  return (
    <div className="mx-auto flex w-full max-w-xs flex-col items-center gap-3 py-8">
      <Text type="caption" className="text-neutral-medium tabular-nums">
        {t("components.Catalog.showMoreCount", { count, total })}
      </Text>
      <ProgressBar value={(count / total) * 100} className="w-full" />
      {hasNextPage && (
        <Button
          variant="stroke"
          loading={loading}
          className="mt-2"
          onClick={() => {
            track("u_catalog_load-more-button_click");
            onShowMore();
          }}
        >
          {t("components.Catalog.showMore")}
        </Button>
      )}
    </div>
  );
};
