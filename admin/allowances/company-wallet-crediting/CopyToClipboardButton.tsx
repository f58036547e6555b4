/*
 * Provides a button that writes a text to the clipboard and a separate label that says it was
 * copied. The button shows no success of its own: it reports the outcome through callbacks, and a
 * user such as CopyRows decides when and where the label appears.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { IconButton } from "../../../ui/controls/IconButton";
import { Text } from "../../../ui/text/Text";

interface CopyToClipboardButtonProps {
  value: string;
  onSucces?: () => void;
  /** Without it a failure is told in general words. */
  onError?: () => void;
}

const CopyButton = ({ value, onSucces, onError }: CopyToClipboardButtonProps) => {
  const { t } = useTranslation(["translation", "errors"]);
  // A given onError replaces the toast, so the two never both run.
  const fail = onError ?? (() => toast.error(t("errors:default")));
  const copy = async () => {
    // Browsers leave navigator.clipboard undefined outside secure contexts; the resulting
    // TypeError is caught here just like a refused permission.
    try {
      await navigator.clipboard.writeText(value);
    } catch {
      // Returning here keeps onSucces from running after a failure.
      return fail();
    }
    // Stands outside the try, so an error thrown by the callback isn't reported as a failed copy.
    onSucces?.();
  };
  return (
    <IconButton
      icon="FileDuplicateOutline"
      color="primary"
      size="small"
      label={t("copyToClipboardButton.label")}
      onClick={() => void copy()}
    />
  );
};

/**
 * The status role lets screen readers announce the text without moving the focus.
 */
const Copied = () => {
  const { t } = useTranslation("translation");
  return (
    <Text as="span" role="status" type="caption" semibold className="text-primary-dark">
      {t("copyToClipboardButton.copied")}
    </Text>
  );
};

/** Its users place `copied` where they want it, for as long as they want it. */
export const CopyToClipboardButton = Object.assign(CopyButton, { copied: Copied });
