/*
 * Fits the shared rejection form to one beneficiary's card. The fixed rejection types become
 * choices with translated labels, in the order of their list, and the callbacks and the loading
 * flag pass through untouched.
 */
import { useTranslation } from "react-i18next";
import type { BeneficiaryRejectedType } from "../../../core/graphql/types.generated";
import { beneficiaryRejectedTypes } from "../beneficiaries-review/beneficiaryRejectedTypes";
import { RejectForm } from "../review/RejectForm";
import type { Rejection } from "../review/rejectSchema";
import { rejectPanelTexts } from "../review/rejectPanelTexts";

interface BeneficiaryCardRejectDropdownProps {
  /** Of the beneficiary. */
  id: string;
  onReject: (rejection: Rejection<BeneficiaryRejectedType>) => unknown;
  onCancel: () => void;
  loading: boolean;
}

/**
 * The id is taken out of the props so that the spread can't overwrite the prefixed one:
 * beneficiary 42 gives the form id reject-42.
 */
export const BeneficiaryCardRejectDropdown = ({
  id,
  ...props
}: BeneficiaryCardRejectDropdownProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.beneficiaries.BeneficiaryCardRejectDropdown",
  });
  return (
    <RejectForm
      id={`reject-${id}`}
      reasons={beneficiaryRejectedTypes.map((value) => ({
        value,
        label: t(`fields.type.reasons.${value}`),
      }))}
      texts={rejectPanelTexts(t)}
      {...props}
    />
  );
};
