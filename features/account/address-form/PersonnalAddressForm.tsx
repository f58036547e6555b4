import { useRouter } from "@tanstack/react-router";
import { useId } from "react";
import { flushSync } from "react-dom";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { cn } from "../../../ui/cn";
import { Form } from "../../../ui/forms/Form";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { holdValues } from "../../../ui/forms/holdValues";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  usePersonnalAddressFormUpdateMutation,
  type PersonnalAddressFormUserFragment,
} from "./AddressForm.generated";
import { AddressFields } from "./AddressFields";
import {
  addressFormSchema,
  toAddressFormValues,
  toAddressValues,
  type AddressFormValues,
} from "./addressFormSchema";

interface PersonnalAddressFormProps {
  user: PersonnalAddressFormUserFragment;
  disabled?: boolean;
  /** Called once the address has been saved. */
  onSubmit?: () => void;
  className?: string;
}

export const PersonnalAddressForm = ({
  user,
  disabled = false,
  onSubmit,
  className,
}: PersonnalAddressFormProps) => {
  const { t } = useTranslation("user", { keyPrefix: "forms.personnalAddress" });
  const switchId = useId();
  const router = useRouter();
  const [update] = usePersonnalAddressFormUpdateMutation();
  const form = useSchemaForm({
    validationSchema: addressFormSchema(t),
    defaultValues: toAddressFormValues(user),
  });
  const isSame = useWatch({ control: form.control, name: "shippingAddress" }) === null;

  const save = async (values: AddressFormValues, changed: Partial<AddressFormValues>) => {
    const takeSaved = holdValues(form);
    // An administrator may have corrected another part of it since.
    const input = onlyChanged({ ...values, billingAddress: changed.billingAddress }, changed);
    let stored: PersonnalAddressFormUserFragment | undefined;
    try {
      const answer = input && (await update({ variables: { userId: user.id, input } }));
      stored = answer?.data?.userUpdate?.user;
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("errors.default")) });
      return;
    }
    // Nothing is unsaved any more, and the page must know before it is left.
    flushSync(() => takeSaved(stored ? toAddressFormValues(stored) : values));
    void router.invalidate();
    onSubmit?.();
    toast.success(t("success.default"));
  };

  return (
    <Form form={form} onValid={save} className={cn("grid gap-5 lg:grid-cols-2", className)}>
      <UnsavedFormQuestion staysAfterSaving />
      <AddressFields kind="billing" disabled={disabled} />
      <div className="flex items-center justify-between gap-4 lg:col-span-2">
        <label htmlFor={switchId}>{t("fields.isShippingSameAsBillingAddress.label")}</label>
        <Toggle
          id={switchId}
          checked={isSame}
          disabled={disabled}
          onChange={() =>
            form.setValue("shippingAddress", isSame ? toAddressValues() : null, {
              shouldDirty: true,
            })
          }
        />
      </div>
      {!isSame && <AddressFields kind="shipping" disabled={disabled} />}
      <SubmitButton disabled={disabled} className="lg:col-span-2 lg:justify-self-start">
        {t("submit")}
      </SubmitButton>
    </Form>
  );
};
