import { useTranslation } from "react-i18next";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Translation } from "../../../ui/text/Translation";
import type { CapDialogProps } from "./CapDialog";

const components = { grey: <span className="font-normal text-neutral-medium" /> };

/** Changes one limit of an event. What was typed stays while the page does. */
const CapDialogPanel = ({
  opened,
  onClose,
  name,
  description,
  current,
  schema,
  disabled = false,
  onSave,
}: CapDialogProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: `components.${name}` });
  const texts = `gathering:components.${name}`;
  const stored = { quantity: current };
  const form = useSchemaForm({
    validationSchema: schema,
    defaultValues: stored,
    // Follows what somebody else sets.
    values: stored,
  });
  return (
    <Dialog
      opened={opened}
      onOpenChange={onClose}
      title={t("title")}
      {...(description && { description, descriptionHidden: true })}
    >
      <Form
        form={form}
        onValid={({ quantity }, changed) =>
          "quantity" in changed ? onSave(quantity || null) : onClose()
        }
        className="flex flex-col gap-6"
      >
        <Alert color="warning">{t("warning")}</Alert>
        <HeldFields className="contents">
          <FormField
            name="quantity"
            label={<Translation i18nKey={`${texts}.label`} components={components} />}
            note={<Translation i18nKey={`${texts}.note`} />}
          >
            <NumberInput autoComplete="off" disabled={disabled} />
          </FormField>
        </HeldFields>
        <div className="grid grid-cols-2 gap-4">
          <CancelButton onClick={onClose}>{t("cancel")}</CancelButton>
          <SubmitButton>{t("save")}</SubmitButton>
        </div>
      </Form>
    </Dialog>
  );
};

export default CapDialogPanel;
