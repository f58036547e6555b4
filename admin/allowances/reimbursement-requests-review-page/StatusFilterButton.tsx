/*
 * Opens the status filter and shows how many status groups are chosen in full.
 */
import { useTranslation } from "react-i18next";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import { groupNames, reimbursementStatusGroups } from "./reimbursementStatusGroups";
import type { StatusFilterProps } from "./SubventionReimbursementsStatusFilter";

/** Says how many groups are chosen. */
export const StatusFilterButton = ({
  reimbursementStatus,
  ...props
}: ButtonProps & Pick<StatusFilterProps, "reimbursementStatus">) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "handleReimbursementStatusFilterChange",
  });
  // A group counts only if all its statuses are chosen: of a group with two statuses, one alone
  // adds nothing.
  const count = groupNames.filter((group) =>
    reimbursementStatusGroups[group].every((status) => reimbursementStatus.includes(status)),
  ).length;
  // The remaining props come last, so a caller can override the look as well as add the handlers
  // of a menu trigger.
  return (
    <Button
      aria-haspopup="menu"
      variant="ghost"
      size="small"
      color={count ? "primary" : "neutral"}
      iconRight="FilterOutline"
      {...props}
    >
      {t("filter")}
      {count > 0 && ` (${count})`}
    </Button>
  );
};
