/*
 * Toggle for one automatic mail, with its date shown below while it is on. The form value does
 * both jobs: a date means on, null means off. The user cannot edit the date, as it comes from the
 * parent.
 */
import { useId } from "react";
import { useController } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { TextField } from "../../../ui/forms/TextField";
import type { GatheringCommunicationValues } from "../admin-event-service/gatheringEditFormValues";

interface MailSwitchProps {
  name: "registrationEndMail" | "registrationStartMail";
  /** When the mail would leave. */
  date: Date | null;
}

/** A mail that leaves by itself at a moment which the sessions decide. */
export const MailSwitch = ({ name, date }: MailSwitchProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringCommunication" });
  // No `control` is passed, so this must be rendered inside a form that provides its
  // react-hook-form context.
  const { field } = useController<GatheringCommunicationValues, MailSwitchProps["name"]>({ name });
  // Ties the label to its toggle, and stays unique with two of these switches in one form.
  const id = useId();
  // Turning the toggle on stores the current `date`, turning it off stores null. Without a date it
  // is disabled, as there would be nothing to store.
  return (
    <div className="flex flex-col gap-2">
      <div className="flex items-center gap-4">
        <Toggle
          id={id}
          checked={Boolean(field.value)}
          disabled={!date}
          onChange={({ target }) => field.onChange(target.checked ? date : null)}
          onBlur={field.onBlur}
        />
        <label htmlFor={id}>{t(name)}</label>
      </div>
      {field.value && (
        <TextField
          readOnly
          aria-label={t(name)}
          value={formatDate(field.value, "L LT")}
          className="max-w-88"
        />
      )}
    </div>
  );
};
