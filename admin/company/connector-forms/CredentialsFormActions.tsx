import { CancelButton } from "../../../ui/forms/CancelButton";
import { SubmitButton } from "../../../ui/forms/SubmitButton";

interface CredentialsFormActionsProps {
  cancelText: string;
  submitText: string;
  onCancel: () => void;
}

export const CredentialsFormActions = ({
  cancelText,
  submitText,
  onCancel,
}: CredentialsFormActionsProps) => (
  <div className="mt-2 grid grid-cols-2 gap-4">
    <CancelButton onClick={onCancel}>{cancelText}</CancelButton>
    <SubmitButton>{submitText}</SubmitButton>
  </div>
);
