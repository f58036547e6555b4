/*
 * Edits the billing address and, if it differs, a shipping address. The switch between them isn't
 * a field of its own: a null `shippingAddress` means that the billing one serves for both. A save
 * passes through `correct` and the mutation, then makes the answer the form's saved state before
 * the router and the caller hear of it.
 */
import { useApolloClient } from "@apollo/client/react";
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
import { holdValues } from "../../../ui/forms/holdValues";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { PaymentAddressFormDocument } from "../../shopping/billing-address-step/BillingAddressStep.generated";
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
  const client = useApolloClient();
  const [update] = usePersonnalAddressFormUpdateMutation();
  const form = useSchemaForm({
    validationSchema: addressFormSchema(t),
    defaultValues: toAddressFormValues(user),
  });
  // Fetches the addresses as the server has them now. With "no-cache" Apollo neither answers from
  // its cache nor writes the result there, so the data shown elsewhere stays untouched.
  const correct = useCorrection(form, async () => {
    const { data } = await client.query({
      query: PaymentAddressFormDocument,
      fetchPolicy: "no-cache",
    });
    return data?.viewer && toAddressFormValues(data.viewer);
  });
  // Read from the form's values, so the switch follows when they are replaced after a save.
  // Switching it off puts in a blank address, whose required fields must then be filled; switching
  // it on drops the shipping address typed so far.
  const isSame = useWatch({ control: form.control, name: "shippingAddress" }) === null;

  const save = async (values: AddressFormValues, changed: Partial<AddressFormValues>) => {
    const takeSaved = holdValues(form);
    let stored: PersonnalAddressFormUserFragment | undefined;
    try {
      // With nothing changed no request is made, but the save still counts as a success and the
      // caller gets its `onSubmit`.
      if (Object.keys(changed).length) {
        const input = await correct(values, changed);
        // Without an input the save ends quietly: nothing is sent, and neither the message nor
        // `onSubmit` follows.
        if (!input) return;
        stored = (await update({ variables: { userId: user.id, input } })).data?.userUpdate?.user;
      }
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("errors.default")) });
      return;
    }
    // Nothing is unsaved any more, and the page must know before it is left.
    flushSync(() => takeSaved(stored ? toAddressFormValues(stored) : values));
    // Not awaited: the routes' data is reloaded in the background while the caller goes on. This
    // and `onSubmit` stay behind the `flushSync`, since the caller may leave the page at once and
    // `UnsavedFormQuestion` must have rendered the saved state by then.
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
