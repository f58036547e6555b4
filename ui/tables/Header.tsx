/*
 * Draws a caption in capitals and, where `onAction` is given, a small icon button beside it; the
 * order itself is kept by the caller.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Button } from "../controls/Button";

interface HeaderProps {
  children: ReactNode;
  className?: string;
  /** Usually turns the column's order round. */
  onAction?: () => void;
}

/** A column's caption. */
export const Header = ({ children, className, onAction }: HeaderProps) => {
  // Serves the button's aria-label, which is needed because the button has an icon and no text.
  const { t } = useTranslation("common");
  return (
    <div className={cn("flex items-center gap-1 uppercase", className)}>
      <span>{children}</span>
      {onAction && (
        <Button
          variant="ghost"
          color="neutral"
          size="small"
          iconOnly="filter"
          aria-label={t("table.changeOrder")}
          onClick={onAction}
          className="size-7 min-h-7"
        />
      )}
    </div>
  );
};
