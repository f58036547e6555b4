/*
 * Draws one entry of a table's page bar: a number, an arrow, or the gap for numbers left out.
 * `type` chooses both the label and the content.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { PaginationGap } from "./PaginationGap";

interface TablePaginationButtonProps {
  /** The number shown, or "..." for numbers left out. */
  page?: number | string;
  type?: "PAGE_NUMBER" | "ARROW_LEFT" | "ARROW_RIGHT";
  active?: boolean;
  onClick?: () => void;
}

export const TablePaginationButton = ({
  page,
  type = "PAGE_NUMBER",
  active = false,
  onClick,
}: TablePaginationButtonProps) => {
  const { t } = useTranslation("common");
  // A number without `onClick` is drawn as a gap, whatever `page` holds; an arrow without one is
  // still a button. This return has to come after the hook, which must run on every render.
  if (type === "PAGE_NUMBER" && !onClick) return <PaginationGap />;

  // For an arrow `page` may be absent: its label and icon don't use it.
  const labels = {
    PAGE_NUMBER: t("pagination.page", { page }),
    ARROW_LEFT: t("pagination.previous"),
    ARROW_RIGHT: t("pagination.next"),
  };
  return (
    <button
      type="button"
      aria-label={labels[type]}
      aria-current={active ? "page" : undefined}
      onClick={onClick}
      className={cn(
        "grid size-8 place-items-center rounded-md text-caption font-medium tabular-nums",
        active ? "bg-primary text-on-primary" : "text-neutral-darkest hover:bg-neutral-lighter",
        type !== "PAGE_NUMBER" && "text-neutral-medium",
        !onClick && "cursor-default hover:bg-transparent",
      )}
    >
      {type === "PAGE_NUMBER" ? (
        page
      ) : (
        <KitIcon name={type === "ARROW_LEFT" ? "ChevronLeftOutline" : "ChevronRightOutline"} />
      )}
    </button>
  );
};
