/*
 * Puts a header with a reset button above a criterion's editor, and keeps it in view while the
 * content scrolls. The `data-criterion` mark on the body matters to CohortCriteriaPopover, which
 * looks there for the first input to focus and so passes over the button.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";

interface CohortCriteriaContentProps {
  children: ReactNode;
  /**
   * The caller does the resetting, as nothing is held here.
   */
  onReset: () => void;
  /** How many values the reset takes back. */
  resetCount?: number | undefined;
}

/** The frame of what a criterion's card opens. */
export const CohortCriteriaContent = ({
  children,
  onReset,
  resetCount,
}: CohortCriteriaContentProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: "components.cohortCriteriaContent" });
  return (
    <>
      <div className="sticky top-0 z-10 flex items-center justify-between gap-3 border-b border-neutral-lighter bg-white py-2 pr-2 pl-4">
        <Text type="caption" semibold className="text-neutral-medium">
          {t("title")}
        </Text>
        <Button size="small" variant="stroke" color="neutral" onClick={onReset}>
          {resetCount ? t("resetWithCount", { count: resetCount }) : t("reset")}
        </Button>
      </div>
      <div data-criterion className="p-4">
        {children}
      </div>
    </>
  );
};
