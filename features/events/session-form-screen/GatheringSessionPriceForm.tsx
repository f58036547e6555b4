/*
 * Edits one ticket in a form of its own and hands the result to onSave, leaving the session's
 * values alone. Whether any tickets were sold decides how much may change: the schema then gets
 * the former ticket, the amount is locked and the target options are derived from that ticket.
 * Fields are checked as they are edited, and a ticket that comes with a name is checked on opening
 * too.
 */
import { useEffect, useRef } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Form, type FormHandle } from "../../../ui/forms/Form";
import { FormActions } from "../../../ui/forms/FormActions";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { CurrencyInput } from "../../../ui/forms/inputs/CurrencyInput";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { RouteLeaveModalWarning } from "../../../ui/navigation/RouteLeaveModalWarning";
import { Translation } from "../../../ui/text/Translation";
import type {
  GatheringSessionFormValues,
  GatheringSessionPriceValue,
} from "../session-form/gatheringSessionFormValues";
import { gatheringSessionPriceSchema } from "../session-form/gatheringSessionPriceSchema";
import { priceTargetOptions } from "../session-form/priceTargetOptions";
import { FormInputSessionTargets } from "../ticket-targets/FormInputSessionTargets";
import { SessionSummary } from "./SessionSummary";

interface GatheringSessionPriceFormProps {
  price: GatheringSessionPriceValue;
  /**
   * Read for the summary at the top only.
   */
  session: Partial<GatheringSessionFormValues>;
  /**
   * Without it the price field isn't drawn. The amount then stays as the ticket brought it and is
   * still handed over on saving an unsold ticket.
   */
  enablePriceInput: boolean;
  /** The editor is busy until this settles. */
  onSave: (price: GatheringSessionPriceValue) => unknown;
  onCancel: () => unknown;
}

const texts = "gathering:forms.gatheringSession.fields";
/**
 * Kept outside the component, so each render passes the same objects to the translations.
 */
const muted = { 1: <span className="font-normal text-neutral-medium" /> };
const bold = { 1: <strong /> };

/** One ticket of a session, in the place of the session's form. */
const GatheringSessionPriceForm = ({
  price,
  session,
  enablePriceInput,
  onSave,
  onCancel,
}: GatheringSessionPriceFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringSession.fields" });
  const handle = useRef<FormHandle>(null);
  // A count of 0 and a missing one both mean that nothing was sold, and the ticket can be changed
  // freely.
  const isSold = Boolean(price.ticketsCount);
  // A missing price or limit starts as null, so the fields have a defined value from the
  // beginning.
  const form = useSchemaForm({
    validationSchema: gatheringSessionPriceSchema(isSold ? price : undefined),
    mode: "all",
    defaultValues: {
      name: price.name,
      price: price.price ?? null,
      maxTicketCount: price.maxTicketCount ?? null,
      targets: price.targets,
    },
  });
  // Taken out of the form so that the effects below depend on these two functions and not on the
  // whole form object.
  const { setFocus, trigger } = form;
  const { errors, isDirty, isSubmitting, isValid } = useFormState({ control: form.control });

  // The session's form may have been scrolled far down when the ticket took its place, so the page
  // goes back to the top first.
  useEffect(() => {
    window.scrollTo({ top: 0 });
    // The button that was pressed is gone.
    setFocus("name");
  }, [setFocus]);
  // The limit the ticket came with, against the one in the field now. On a sold ticket, 3 where it
  // was 4 brings the message below. An empty field counts as 1, so it brings the message for a
  // former 4 but not for a former 1.
  const current = price.targets.USER?.userMaxTicketCount ?? 0;
  const places = useWatch({ control: form.control, name: "targets.USER.userMaxTicketCount" });

  // A copy may be wrong from the start, and then can't be saved: it says why.
  const isFilled = Boolean(price.name);
  // A new ticket has no name and opens without errors. isFilled looks at the ticket that was
  // passed in, not at the field, so typing a first name doesn't set this off.
  useEffect(() => {
    if (isFilled) void trigger();
  }, [isFilled, trigger]);

  // Starts from the former ticket, so that what the form has no field for, such as its id, isn't
  // lost. The amount of a sold ticket is never taken from the form; the former one stays.
  const save = ({ name, targets, maxTicketCount, price: amount }: GatheringSessionPriceValue) =>
    onSave({ ...price, name, targets, maxTicketCount, ...(!isSold && { price: amount }) });

  // The footer's button submits through the handle. While that submit runs the warning about
  // leaving is off, so the editor can be closed by onSave without a question about unsaved
  // changes.
  return (
    <Form ref={handle} form={form} onValid={save} className="flex flex-col gap-6">
      <HeldFields className="flex flex-col gap-6">
        <SessionSummary session={session} />
        <FormField
          name="name"
          label={t("price.fields.name.label")}
          note={t("price.fields.name.note")}
          required
        >
          <TextField autoComplete="off" placeholder={t("price.fields.name.placeholder")} />
        </FormField>
        {enablePriceInput && (
          <FormField
            name="price"
            label={<Translation i18nKey={`${texts}.price.label`} components={muted} />}
          >
            <CurrencyInput disabled={isSold} />
          </FormField>
        )}
        <FormField
          name="maxTicketCount"
          label={
            <Translation
              i18nKey={`${texts}.price.fields.maxTicketCount.label`}
              components={muted}
            />
          }
          note={
            <Translation i18nKey={`${texts}.price.fields.maxTicketCount.note`} components={bold} />
          }
        >
          <NumberInput />
        </FormField>
        <FormField
          name="targets"
          label={<Translation i18nKey={`${texts}.targets.label`} components={muted} />}
          note={t("targets.note")}
        >
          <FormInputSessionTargets
            options={isSold ? priceTargetOptions(price) : undefined}
            userMaxTicketCountErrorMessage={
              isSold && (places ?? 1) < current
                ? t("price.fields.maxTicketCount.errors.minValue", { current })
                : undefined
            }
          />
        </FormField>
      </HeldFields>
      <FormActions
        className="-mx-4 -mb-4 md:-mx-8 md:-mb-8"
        back={{ label: t("price.form.cta.cancel"), onClick: onCancel }}
        nextLabel={t("price.form.cta.save")}
        onNext={() => handle.current?.submit()}
        // Not before a message says why: a press brings them all.
        isNextDisabled={!isValid && Object.keys(errors).length > 0}
      />
      <RouteLeaveModalWarning shouldPrompt={isDirty && !isSubmitting} />
    </Form>
  );
};

/**
 * The session's form imports this module lazily, which takes the component from the default
 * export.
 */
export default GatheringSessionPriceForm;
