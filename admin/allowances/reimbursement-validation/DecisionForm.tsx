/*
 * Asks for confirmation of a decision, with one comment field and two buttons, for approvals and
 * rejections alike. On submit the comment is trimmed and handed to onSubmit; the sending, its
 * progress and the closing are left to the props.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { Button } from "../../../ui/controls/Button";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Text } from "../../../ui/text/Text";

interface DecisionFormProps {
  text: ReactNode;
  /**
   * Without a label the placeholder names the field for screen readers.
   */
  label?: string;
  placeholder?: string;
  destructive?: boolean;
  /**
   * True while this very decision is being sent.
   */
  loading: boolean;
  /**
   * True while the opposite decision is being sent, so that the two don't cross.
   */
  disabled: boolean;
  onClose: () => void;
  /** Gets what was written; empty for nothing. */
  onSubmit: (comment: string) => Promise<void>;
}

/**
 * An empty string is valid, so a comment is optional, for a rejection too.
 */
const schema = z.object({ comment: z.string() });

/** The last question before a decision, with room for a word to the employee. */
export const DecisionForm = ({
  text,
  label,
  placeholder,
  destructive = false,
  loading,
  disabled,
  onClose,
  onSubmit,
}: DecisionFormProps) => {
  // Both uses take the words on the buttons from these keys; the texts that differ come in as
  // props.
  const { t } = useTranslation("translation", { keyPrefix: "ModalContentValidate" });
  const form = useSchemaForm({ validationSchema: schema, defaultValues: { comment: "" } });
  // A comment of spaces alone is trimmed to an empty one. The approval then leaves it out of its
  // input, while the rejection sends it as an empty reason.
  return (
    <Form form={form} onValid={({ comment }) => onSubmit(comment.trim())}>
      <Text className="mb-5">{text}</Text>
      <HeldFields>
        <FormField name="comment" label={label}>
          <TextArea rows={3} placeholder={placeholder} aria-label={label ?? placeholder} />
        </FormField>
      </HeldFields>
      <div className="mt-6 grid grid-cols-2 gap-4">
        <Button
          variant="stroke"
          color="neutral"
          loading={loading}
          disabled={disabled}
          onClick={onClose}
        >
          {t("cancel")}
        </Button>
        <Button
          type="submit"
          color={destructive ? "danger" : "primary"}
          loading={loading}
          disabled={disabled}
        >
          {t("confirm")}
        </Button>
      </div>
    </Form>
  );
};
