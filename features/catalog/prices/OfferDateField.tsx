import { useEffect, useImperativeHandle, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import { DateTimePicker } from "../../../ui/forms/inputs/dates/DateTimePicker";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { lastOfferDate, offerDateSchema } from "./offerDateSchema";

export interface OfferDateFieldHandle {
  /** Shows what is wrong with the date, if anything. */
  validate: () => Promise<boolean>;
}

interface OfferDateFieldProps {
  ref: Ref<OfferDateFieldHandle>;
  timeRequired: boolean;
  disabled: boolean;
  /** Hears a date that tickets can be had for, or undefined. */
  onDateChange: (date: Date | undefined) => void;
}

/** The day of a dated ticket. */
const OfferDateField = ({ ref, timeRequired, disabled, onDateChange }: OfferDateFieldProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "offerProductAction" });
  const [now] = useState(() => new Date());
  const form = useSchemaForm<{ formDate: Date | null }>({
    validationSchema: offerDateSchema(timeRequired, {
      required: t(timeRequired ? "dateTimeError.required" : "dateError.required"),
      past: t(timeRequired ? "dateTimeError.past" : "dateError.past"),
    }),
    mode: "onChange",
    defaultValues: { formDate: null },
  });
  const { subscribe, trigger, validationSchema } = form;
  useImperativeHandle(ref, () => ({
    validate: () => trigger("formDate", { shouldFocus: true }),
  }));
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ values }) =>
          onDateChange(validationSchema.safeParse(values).data?.formDate ?? undefined),
      }),
    [subscribe, validationSchema, onDateChange],
  );

  const limits = { minDate: now, maxDate: lastOfferDate(now), disabled };
  return (
    <Form form={form}>
      <FormField name="formDate" label={t(timeRequired ? "dateTimeLabel" : "dateLabel")} required>
        {timeRequired ? <DateTimePicker {...limits} timeRequired /> : <DatePicker {...limits} />}
      </FormField>
    </Form>
  );
};

export default OfferDateField;
