/*
 * Holds the fields of one ticket holder and lets its parent validate and read them through a ref.
 * Only required fields are drawn, but the form holds a value for each field of the schema. On
 * `getValues` it validates first and then gives the parsed holder, or undefined if something is
 * wrong.
 */
import { useEffect, useId, useImperativeHandle, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { ticketHolderSchema, type RequiredFields, type TicketHolder } from "./ticketHolderSchema";

export interface TicketModalCustomerFormHandle {
  /** Shows what is wrong, and leads there if asked; gives the holder when nothing is. */
  getValues: (shouldFocus: boolean) => Promise<TicketHolder | undefined>;
}

interface TicketModalCustomerFormProps {
  ref: Ref<TicketModalCustomerFormHandle>;
  requiredFields: RequiredFields;
  defaultValues?: Partial<TicketHolder> | undefined;
}

/**
 * Fields that aren't asked for are never drawn, yet the schema wants a string for each; the empty
 * ones pass where nothing is required.
 */
const nobody: TicketHolder = { firstName: "", lastName: "", birthdate: "" };

export const TicketModalCustomerForm = ({
  ref,
  requiredFields,
  defaultValues,
}: TicketModalCustomerFormProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "ticketModalCustomerForm" });
  // Fixed at the first render, so that the schema and the date picker's last day go by the same
  // moment however often the form renders.
  const [today] = useState(() => new Date());
  const form = useSchemaForm({
    validationSchema: ticketHolderSchema(requiredFields, t("formError"), today),
    mode: "onChange",
    defaultValues: { ...nobody, ...defaultValues },
  });
  const { trigger, getValues } = form;

  // Remembers whether the form started with a holder. Such a form is validated right after
  // mounting, so gaps in the given values show before anyone types; an empty form starts without
  // errors.
  const [hadHolder] = useState(Boolean(defaultValues));
  useEffect(() => {
    if (hadHolder) void trigger();
  }, [hadHolder, trigger]);

  // There is no dependency list, so the handle is renewed with each render and uses the current
  // schema. Parsing matters even after a successful check: the form holds the text as typed, and
  // the schema trims names, so " Ada " is handed over as "Ada".
  useImperativeHandle(ref, () => ({
    getValues: async (shouldFocus) =>
      (await trigger(undefined, { shouldFocus }))
        ? form.validationSchema.parse(getValues())
        : undefined,
  }));

  // Each holder has a form of the same fields.
  const id = useId();
  const { firstName, lastName, birthdate } = requiredFields;
  return (
    <Form
      id={id}
      form={form}
      className={cn("grid gap-4", (firstName || lastName) && "sm:grid-cols-2")}
    >
      {firstName && (
        <FormField name="firstName" label={t("firstName")} required>
          <TextField placeholder={t("firstNamePlaceholder")} />
        </FormField>
      )}
      {lastName && (
        <FormField name="lastName" label={t("lastName")} required>
          <TextField placeholder={t("lastNamePlaceholder")} />
        </FormField>
      )}
      {birthdate && (
        <FormField name="birthdate" label={t("birthDate")} required>
          <InputDate name="birthdate" dayPickerProps={{ maxDate: today }} closesOnSelect />
        </FormField>
      )}
    </Form>
  );
};
