/*
 * Fits the shared reject form to papers: it supplies the reasons with their labels and turns the
 * answer into a text and a code.
 */
import { useTranslation } from "react-i18next";
import {
  proofRejectReasons,
  type ProofRejectReason,
} from "../proof-files-review/proofRejectReason";
import { RejectForm } from "../review/RejectForm";
import { rejectPanelTexts } from "../review/rejectPanelTexts";

interface ProofFileCardRejectDropdownProps {
  /** Of the paper. */
  id: string;
  /** The text is what the employee reads. */
  onReject: (text: string, type: ProofRejectReason) => unknown;
  /**
   * This and `loading` reach `RejectForm` through the rest props.
   */
  onCancel: () => void;
  loading: boolean;
}

export const ProofFileCardRejectDropdown = ({
  id,
  onReject,
  ...props
}: ProofFileCardRejectDropdownProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.proofFiles.ProofFileCardRejectDropdown",
  });
  const label = (value: ProofRejectReason) => t(`fields.type.reasons.${value}`);
  // Typed content wins, and the reason's label stands in when it is null or undefined. An empty
  // string isn't replaced, because `??` lets it through. The label is in the language of whoever
  // rejects.
  return (
    <RejectForm
      id={`reject-${id}`}
      reasons={proofRejectReasons.map((value) => ({ value, label: label(value) }))}
      texts={rejectPanelTexts(t)}
      onReject={({ type, content }) => onReject(content ?? label(type), type)}
      {...props}
    />
  );
};
