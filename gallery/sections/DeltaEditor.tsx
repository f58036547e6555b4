/*
 * Shows the rich text editor as a form field, with the document it produces printed below as JSON
 * on every change. There is no submit: the form is here to hold the value.
 */
import * as z from "zod/mini";
import { useWatch } from "react-hook-form";
import type { DeltaDocument } from "../../ui/delta/delta";
import { DeltaEditorField } from "../../ui/delta/DeltaEditorField";
import { Form } from "../../ui/forms/Form";
import { FormField } from "../../ui/forms/FormField";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";

/**
 * Without a check function, z.custom accepts any value, so this gives the field its type and
 * validates nothing.
 */
const schema = z.object({ description: z.custom<DeltaDocument>() });
/**
 * In a delta, a line's format is carried by its newline, so header 1 applies to the text inserted
 * just before it.
 */
const description: DeltaDocument = {
  ops: [
    { insert: "An evening together" },
    { insert: "\n", attributes: { header: 1 } },
    { insert: "Bring " },
    { insert: "good shoes", attributes: { bold: true } },
    { insert: ".\n" },
  ],
};

const DeltaEditor = () => {
  const form = useSchemaForm({ validationSchema: schema, defaultValues: { description } });
  const value = useWatch({ control: form.control, name: "description" });
  return (
    <Form form={form} className="flex flex-col gap-6">
      <FormField name="description" label="Description">
        <DeltaEditorField placeholder="Give a description of the event" />
      </FormField>
      <output className="text-caption wrap-anywhere">{JSON.stringify(value)}</output>
    </Form>
  );
};

export default DeltaEditor;
