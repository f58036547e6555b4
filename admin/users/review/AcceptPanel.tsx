/*
 * Places a cancel and a submit button side by side, and disables cancelling while `loading` is
 * set, so that the panel cannot be left that way once the acceptance is under way.
 */
import { Button } from "../../../ui/controls/Button";

interface AcceptPanelProps {
  texts: { cancel: string; submit: string };
  onAccept: () => void;
  onCancel: () => void;
  loading: boolean;
}

/** Asks once more before a request is accepted. */
export const AcceptPanel = ({ texts, onAccept, onCancel, loading }: AcceptPanelProps) => (
  <div className="grid grid-cols-2 gap-3 sm:flex sm:justify-end">
    <Button variant="stroke" color="neutral" disabled={loading} onClick={onCancel}>
      {texts.cancel}
    </Button>
    <Button color="success" loading={loading} onClick={onAccept}>
      {texts.submit}
    </Button>
  </div>
);
