/*
 * Colours a tag by the number of requests left.
 */
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";

/** How many reimbursement requests a person may still send. */
export const ReimbursementsLeftChip = ({ count }: { count: number }) => {
  const { t } = useTranslation("subvention");
  // From 1 to 4 the tag warns and carries an icon; 0 turns neutral, and 5 or more is primary.
  const isScarce = count < 5 && count !== 0;
  return (
    <Tag
      color={count === 0 ? "neutral" : isScarce ? "warning" : "primary"}
      {...(isScarce && { iconLeft: "WarningTriangleOutline" })}
      className="mt-2"
    >
      {t("components.userSubventionCard.reimbursmentLeft", { count })}
    </Tag>
  );
};
