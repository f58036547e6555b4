import { Button } from "../../../ui/controls/Button";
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
    <Button variant="stroke" color="neutral" onClick={onCancel}>
      {cancelText}
    </Button>
    <SubmitButton>{submitText}</SubmitButton>
  </div>
);
