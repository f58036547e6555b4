/*
 * Edits the note of an order item, with a count of the characters left. Saving and deleting go
 * through the same send, which makes one mutation, tells the outcome in a toast and closes the
 * dialog on success. The state running says which of the two is under way, and from it the buttons
 * and the field know whether to wait. Deleting is offered when the form was opened with a note;
 * otherwise a cancel button stands in its place.
 */
import { useState } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useSending } from "../../../core/session/unsaved";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { SubmittingContext } from "../../../ui/forms/SubmittingContext";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Text } from "../../../ui/text/Text";
import { useUpdateOrderItemCommentMutation } from "./OrderCartComment.generated";
import { orderCommentMaxLength, orderCommentSchema } from "./orderCommentSchema";

interface OrderCommentFormProps {
  orderItemId: string;
  /** The note as it was when the dialog opened; without one, this makes the first. */
  note: string;
  onClose: () => void;
}

const OrderCommentForm = ({ orderItemId, note, onClose }: OrderCommentFormProps) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCartComment" });
  const { track } = useTracking();
  const form = useSchemaForm({
    validationSchema: orderCommentSchema,
    defaultValues: { comment: note },
  });
  // Counted on the trimmed text, as the schema does. With the limit of 200, "  abc " leaves 197,
  // while 205 characters give -5 and turn the count red. Typing past the limit is possible; the
  // check on submit refuses it.
  const left =
    orderCommentMaxLength - useWatch({ control: form.control, name: "comment" }).trim().length;
  const [update] = useUpdateOrderItemCommentMutation();
  const attempt = useAttempt();
  // Undefined while nothing is being sent.
  const [running, setRunning] = useState<"delete" | "save">();
  // A delete starts from a plain button and not from the form's submit, so it is reported here on
  // its own.
  useSending(running === "delete");

  // An empty comment means delete. The schema refuses an empty text on submit, so a save can't
  // turn into a delete by accident.
  const send = async (comment: string) => {
    if (running) return;
    setRunning(comment ? "save" : "delete");
    try {
      const { data } = await update({ variables: { comment, orderItemId } });
      // The wording follows the server's answer and not the argument: an exact empty string counts
      // as deleted.
      const isDeleted = data?.orderItemComment?.orderItem?.comment === "";
      toast.success(t(isDeleted ? "deleteSuccess" : "success"));
      onClose();
    } catch {
      // The dialog stays open after a failure, so the text can be sent again.
      toast.error(t("errors.updateFailed"));
    }
    // The catch swallows the error, so this line is reached after a failure too and frees the
    // buttons.
    setRunning(undefined);
  };

  return (
    <Form
      form={form}
      onValid={({ comment }) => {
        // Tracks first notes: a note that was there at opening means an update, which sends no
        // event here.
        if (!note) track("u_orders_note_save");
        return attempt(() => send(comment));
      }}
      className="flex flex-col gap-6"
    >
      <div>
        <SubmittingContext value={running !== undefined}>
          <HeldFields>
            <FormField name="comment" label={t("contentLabel")}>
              <TextArea placeholder={t("placeholder")} className="min-h-17" />
            </FormField>
          </HeldFields>
        </SubmittingContext>
        <Text
          type="note"
          className={cn("mt-1.5 text-right", left < 0 ? "text-error" : "text-neutral-medium")}
        >
          {t("charCount", { count: left })}
        </Text>
      </div>
      <div className="flex flex-wrap justify-end gap-3">
        {note ? (
          <Button
            variant="stroke"
            color="danger"
            disabled={running === "save"}
            loading={running === "delete"}
            onClick={() => {
              track("u_orders_note_delete");
              // Sends the empty string at once, past the form's validation, which would refuse it.
              void attempt(() => send(""));
            }}
          >
            {t("delete")}
          </Button>
        ) : (
          <CancelButton onClick={onClose}>{t("cancel")}</CancelButton>
        )}
        <Button type="submit" disabled={running === "delete"} loading={running === "save"}>
          {t("save")}
        </Button>
      </div>
    </Form>
  );
};

export default OrderCommentForm;
