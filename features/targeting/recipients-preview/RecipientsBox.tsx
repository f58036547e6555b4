import { useTranslation } from "react-i18next";
import type { SubventionGranteeType } from "../../../core/graphql/types.generated";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { useRecipientsLabel } from "./useRecipientsLabel";

interface RecipientsBoxProps {
  totalCount: number;
  granteeTypes: readonly SubventionGranteeType[];
  frozen: boolean;
  frozenAt: Date | null | undefined;
  exportFullUsers: boolean;
  isLoading: boolean;
  isExporting: boolean;
  onDownload: () => unknown;
  /** The count failed, and can be asked for again. */
  onRetry: (() => unknown) | undefined;
  className: string | undefined;
}

export const RecipientsBox = ({
  isLoading,
  isExporting,
  onDownload,
  onRetry,
  className,
  ...recipients
}: RecipientsBoxProps) => {
  const { t } = useTranslation(["cohort", "common"]);
  const { totalCount, frozen, exportFullUsers } = recipients;
  const label = useRecipientsLabel({ ...recipients, count: totalCount });
  const isEmpty = totalCount === 0;
  const texts = "components.cohortUserPreview";
  return (
    <div
      className={cn(
        "flex w-full flex-wrap items-center justify-between gap-x-4 gap-y-3 rounded-xl px-4 py-3 transition-colors",
        isEmpty ? "bg-neutral-lightest text-neutral-medium" : "bg-primary-lightest",
        className,
      )}
    >
      <output aria-busy={isLoading} className="flex min-w-0 flex-1 basis-56 items-center gap-3">
        <span
          className={cn(
            "grid size-10 shrink-0 place-items-center rounded-full bg-white",
            !isEmpty && "text-primary-dark",
          )}
        >
          <KitIcon name={frozen ? "LockOutline" : "UsersOutline"} size={20} />
        </span>
        {onRetry ? (
          <Text type="caption">{t(`${texts}.failed`)}</Text>
        ) : (
          <span className="min-w-0">
            <Text type="heading-3" as="span" className="flex h-8 items-center tabular-nums">
              {isLoading ? (
                <Skeleton className="h-6 w-14 rounded-md" />
              ) : (
                t(`${texts}.count`, { count: totalCount })
              )}
            </Text>
            <Text type="caption" as="span" className="block">
              {label}
            </Text>
          </span>
        )}
      </output>
      {onRetry ? (
        <Button size="small" variant="stroke" color="neutral" onClick={() => void onRetry()}>
          {t("common:queryError.retry")}
        </Button>
      ) : (
        <Button
          size="small"
          variant="stroke"
          color={isEmpty ? "neutral" : "primary"}
          iconLeft="DownloadOutline"
          disabled={isEmpty}
          loading={isExporting}
          onClick={onDownload}
        >
          {t(`${texts}.${exportFullUsers ? "downloadXlsx" : "downloadCsv"}`)}
        </Button>
      )}
    </div>
  );
};
