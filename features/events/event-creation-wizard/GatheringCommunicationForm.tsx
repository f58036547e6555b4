/*
 * Last step of the wizard: whether the event is highlighted, and which of two automatic mails are
 * sent. The dates of the mails are computed from the sessions on each render, and a mail's form
 * value is either that date or null for "off". What was chosen before comes in through
 * `defaultValues`, so a return to this step restores the choices but not old dates.
 */
import type { Ref } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { Alert } from "../../../ui/feedback/Alert";
import { Form, type FormHandle } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import type {
  GatheringCommunicationValues,
  GatheringSessionsValues,
} from "../admin-event-service/gatheringEditFormValues";
import { GatheringHighlightSwitch } from "./GatheringHighlightSwitch";
import { earliestRegistrationStart, registrationEndMailDate } from "./mailDates";
import { MailSwitch } from "./MailSwitch";

/**
 * `defaultValues` is undefined on the first visit, and this difference matters: without it, each
 * mail that has a date starts turned on.
 */
interface GatheringCommunicationFormProps {
  defaultValues?: GatheringCommunicationValues | undefined;
  /** They decide when the mails leave. */
  sessions: GatheringSessionsValues;
  onSubmit: (values: GatheringCommunicationValues) => unknown;
  /**
   * Receives the values when the step is left, so that the parent can give them back as
   * `defaultValues`.
   */
  onLeave?: (values: GatheringCommunicationValues) => void;
  ref?: Ref<FormHandle>;
}

/**
 * Null or undefined stands for a mail that is not sent; a date means that it is.
 */
const moment = z.optional(z.nullable(z.date()));
const schema = z.object({
  highlighted: z.boolean(),
  registrationStartMail: moment,
  registrationEndMail: moment,
});
/**
 * `Translation` is given whole keys with their namespace, whereas `t` below adds its prefix by
 * itself.
 */
const texts = "gathering:forms.gatheringCommunication";

/** How guests hear of an event. */
export const GatheringCommunicationForm = ({
  defaultValues,
  sessions: { sessions },
  onSubmit,
  onLeave,
  ref,
}: GatheringCommunicationFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringCommunication" });
  // Null when the sessions give no date for the mail; `MailSwitch` then disables its toggle.
  const startDate = earliestRegistrationStart(sessions);
  const endDate = registrationEndMailDate(sessions);
  // Whoever has turned a mail off and steps back finds it off; its date follows the sessions.
  const dateOf = (name: "registrationEndMail" | "registrationStartMail", date: Date | null) =>
    defaultValues && !defaultValues[name] ? null : date;
  // From earlier values `dateOf` takes only whether a mail was on. If the end mail was null and
  // the start mail was set for the 3rd, and the sessions now open on the 5th, the end mail stays
  // null and the start mail gets the 5th.
  const form = useSchemaForm<GatheringCommunicationValues>({
    validationSchema: schema,
    defaultValues: {
      highlighted: defaultValues?.highlighted ?? false,
      registrationStartMail: dateOf("registrationStartMail", startDate),
      registrationEndMail: dateOf("registrationEndMail", endDate),
    },
  });
  // Watched so that the note about the delay comes and goes with the toggles; it is shown only
  // while both mails are on.
  const [startMail, endMail] = useWatch({
    control: form.control,
    name: ["registrationStartMail", "registrationEndMail"],
  });

  return (
    <Form ref={ref} form={form} onValid={onSubmit} onLeave={onLeave}>
      <HeldFields className="flex flex-col gap-6">
        <FormField name="highlighted" label={t("highlightTitle")}>
          <GatheringHighlightSwitch />
        </FormField>
        <hr className="border-neutral-lighter" />
        <fieldset className="flex flex-col gap-4">
          <legend className="mb-3 font-semibold">{t("mailTitle")}</legend>
          <MailSwitch name="registrationStartMail" date={startDate} />
          <MailSwitch name="registrationEndMail" date={endDate} />
        </fieldset>
        <div className="flex flex-col gap-3">
          <Alert color="warning">
            <Translation i18nKey={`${texts}.mailDisclaimer`} />
          </Alert>
          {startMail && endMail && <Alert>{t("delayDisclaimer")}</Alert>}
          <Alert>
            <Translation i18nKey={`${texts}.mailInfos`} />
          </Alert>
        </div>
      </HeldFields>
    </Form>
  );
};
