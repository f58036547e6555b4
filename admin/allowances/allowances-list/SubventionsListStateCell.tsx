/*
 * Shows the state of an allowance as a tag, taking label and colour from the table shared by all
 * states.
 */
import { useTranslation } from "react-i18next";
import type { SubventionState } from "../../../core/graphql/types.generated";
import { Tag } from "../../../ui/controls/Tag";
import { subventionStates } from "./subventionStates";

export const SubventionsListStateCell = ({ value }: { value: SubventionState }) => {
  const { t } = useTranslation("translation");
  const { label, color } = subventionStates(t)[value];
  return <Tag color={color}>{label}</Tag>;
};
