import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Button } from "../controls/Button";
import { KitIcon } from "../icons/KitIcon";
import { Text } from "../text/Text";

interface QueryErrorProps {
  /** Asks again, usually the query's refetch. The button is busy until it settles. */
  onRetry: () => unknown;
  title?: ReactNode;
  message?: ReactNode;
  /** Small stands in the place of one list or panel, medium in that of a page. */
  size?: "small" | "medium";
  /** The title's element: "h1" where no other heading is left on the page. */
  as?: "h1" | "h2";
  className?: string;
}

/**
 * Shown where data should be, when its query failed: never an empty list. Put it in the place of
 * the results only, so that filters and fields beside them keep what was typed.
 */
export const QueryError = ({
  onRetry,
  title,
  message,
  size = "medium",
  as = "h2",
  className,
}: QueryErrorProps) => {
  const { t } = useTranslation("common");
  const [retrying, setRetrying] = useState(false);
  const [failures, setFailures] = useState(0);

  const retry = async () => {
    setRetrying(true);
    try {
      await onRetry();
    } catch {
      // The query tells its error to the screen, which then keeps showing this.
      setFailures(failures + 1);
    }
    setRetrying(false);
  };

  return (
    <div
      className={cn(
        "mx-auto flex max-w-md flex-col items-center px-6 text-center",
        size === "medium" ? "py-12" : "py-6",
        className,
      )}
    >
      <span
        className={cn(
          "grid place-items-center rounded-full bg-neutral-lighter text-neutral-dark",
          size === "medium" ? "size-16" : "size-12",
        )}
      >
        <KitIcon name="CircleWarningOutline" size={size === "medium" ? 32 : 24} />
      </span>
      {/* A new element after each failure, so that it is read out again. */}
      <div key={failures} role="alert" className="mt-4 flex flex-col gap-1">
        <Text type={size === "medium" ? "heading-3" : "heading-4"} as={as}>
          {title || t("queryError.title")}
        </Text>
        <Text as="div" className="text-neutral-medium">
          {message || t("queryError.message")}
        </Text>
      </div>
      <Button
        variant="stroke"
        color="neutral"
        size={size}
        iconLeft="RefreshOutline"
        loading={retrying}
        onClick={() => void retry()}
        className="mt-6"
      >
        {t("queryError.retry")}
      </Button>
    </div>
  );
};
