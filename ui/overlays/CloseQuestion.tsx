/*
 * Shows a question with two buttons and reports the answer, while the caller keeps the open state.
 * Dismissing it in another way counts as staying, so what was typed is given up only through the
 * confirming button.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../controls/Button";
import { Text } from "../text/Text";
import { Dialog } from "./Dialog";

interface CloseQuestionProps {
  opened: boolean;
  onStay: () => void;
  onClose: () => void;
}

/** Asks before a dialog closes with what was typed in it. */
export const CloseQuestion = ({ opened, onStay, onClose }: CloseQuestionProps) => {
  // The prefix shortens the keys: "title" is read from components.closeUnsaved.title.
  const { t } = useTranslation("core", { keyPrefix: "components.closeUnsaved" });
  return (
    <Dialog opened={opened} onOpenChange={onStay} title={t("title")}>
      <Text as="div">{t("description")}</Text>
      <div className="mt-8 grid grid-cols-2 gap-4">
        <Button variant="stroke" color="neutral" onClick={onStay}>
          {t("cancel")}
        </Button>
        <Button onClick={onClose}>{t("confirm")}</Button>
      </div>
    </Dialog>
  );
};
