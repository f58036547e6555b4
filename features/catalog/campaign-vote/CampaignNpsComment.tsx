/*
 * Edits the comment on a vote in a validated form. The text lives in the form until it is
 * submitted; then `onSave` gets it, and `onClose` follows only when saving succeeded. Cancel calls
 * `onClose` directly and drops what was typed. The parent keys this component by the saved
 * comment, so a changed one starts a new form.
 */
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { campaignNpsCommentSchema } from "./campaignNpsCommentSchema";
import { maxNpsCommentLength } from "./campaignVotes";
import { scrollBehavior } from "../../../ui/theme/motion";

interface CampaignNpsCommentProps {
  /**
   * Empty when there is no comment yet.
   */
  comment: string;
  /**
   * True when the person asked for the form; false when it opened by itself after another face was
   * pressed, where the focus should stay on that face.
   */
  takesFocus: boolean;
  /** Stays open with what was typed until this is true. */
  onSave: (comment: string) => Promise<boolean>;
  onClose: () => void;
}

const CampaignNpsComment = ({ comment, takesFocus, onSave, onClose }: CampaignNpsCommentProps) => {
  const { t } = useTranslation("core", { keyPrefix: "components.CampaignNps" });
  const form = useSchemaForm({
    validationSchema: campaignNpsCommentSchema({
      minChar: t("validation.minChar"),
      maxChar: t("validation.maxChar", { count: maxNpsCommentLength }),
    }),
    defaultValues: { comment },
  });
  // Taken out of the form so that the effect depends on this function alone, not on the whole form
  // object.
  const { setFocus } = form;
  useEffect(() => {
    // Runs after the first render, when the field exists. Focusing it also triggers its `onFocus`,
    // which scrolls it to the middle of the screen.
    if (takesFocus) setFocus("comment");
  }, [takesFocus, setFocus]);

  return (
    <Form
      form={form}
      className="flex flex-col gap-4"
      onValid={async (values) => {
        // A result of false skips the closing, so the text can be sent again.
        if (await onSave(values.comment)) onClose();
      }}
    >
      <HeldFields className="contents">
        <FormField name="comment" label={t("addComment")}>
          <TextArea
            charactersLeft={(count) => t("charactersLeft", { count })}
            placeholder={t("placeholder")}
            className="min-h-28"
            onFocus={({ target }) =>
              target.scrollIntoView({ behavior: scrollBehavior(), block: "center" })
            }
          />
        </FormField>
      </HeldFields>
      <div className="grid grid-cols-2 gap-3">
        <Button variant="stroke" color="neutral" onClick={onClose}>
          {t("cancel")}
        </Button>
        <SubmitButton>{t("save")}</SubmitButton>
      </div>
    </Form>
  );
};

export default CampaignNpsComment;
