/*
 * Renders the fields of a session: two pairs of dates, the name, the address, the ticket cap and
 * the list of tickets, with the cancel and submit buttons below. It holds no values of its own;
 * the fields are found by name in the react-hook-form context, so it has to stand inside a form
 * provider. Opening a ticket, cancelling and submitting are passed up to the caller.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { isValidDate } from "../../../core/dates/dates";
import { FormActions } from "../../../ui/forms/FormActions";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { DateTimePicker } from "../../../ui/forms/inputs/dates/DateTimePicker";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { TextField } from "../../../ui/forms/TextField";
import { Translation } from "../../../ui/text/Translation";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { sessionNameLimit } from "../session-form/gatheringSessionSchema";
import type { SessionDateLocks } from "../session-form/sessionDateLocks";
import type { OpenTicket } from "./openTicket";
import { SessionPriceList } from "./SessionPriceList";

interface SessionFieldsProps {
  /**
   * A lock that is absent leaves its date open. gatheringSessionSchema takes the same type: give
   * both the same locks, or a disabled date in the past would still fail validation.
   */
  locks: SessionDateLocks;
  /**
   * Called for an edited, a copied and a new ticket alike; isSaved and index in the argument tell
   * them apart.
   */
  onOpenTicket: (ticket: OpenTicket) => void;
  onCancel: () => unknown;
  onSubmit: () => Promise<unknown> | undefined;
  /**
   * Takes the place of the create text; only undefined falls back to it.
   */
  submitLabel?: string | undefined;
}

/**
 * Translation gets the full path with its namespace, as the keyPrefix below applies to t alone.
 */
const texts = "gathering:forms.gatheringSession.fields";
const line = <hr className="border-neutral-lighter" />;

/**
 * Two rows of two dates. An entry holds the field's name, the key of its lock and the other dates
 * it is tied to, passed on as deps so that those are checked again when it changes: moving
 * sessionEnd concerns sessionStart, for one. The const assertion keeps the names literal, so that
 * locks[lock] is typed.
 */
const dateGroups = [
  [
    ["sessionStart", "isSessionStartDisabled", ["sessionEnd"]],
    ["sessionEnd", "isSessionEndDisabled", ["sessionStart"]],
  ],
  [
    [
      "registrationStart",
      "isRegistrationStartDisabled",
      ["sessionStart", "sessionEnd", "registrationEnd"],
    ],
    [
      "registrationEnd",
      "isRegistrationEndDisabled",
      ["sessionStart", "sessionEnd", "registrationStart"],
    ],
  ],
] as const;

export const SessionFields = ({
  locks,
  onOpenTicket,
  onCancel,
  onSubmit,
  submitLabel,
}: SessionFieldsProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringSession" });
  // Watched for the name's placeholder alone, which follows the start as it is picked. The date
  // may be absent or invalid meanwhile, so isValidDate guards it below and there is no placeholder
  // until it holds.
  const sessionStart = useWatch<GatheringSessionFormValues, "sessionStart">({
    name: "sessionStart",
  });
  // The negative margins of FormActions pull it 1rem outwards, 2rem from the md breakpoint, and so
  // count on a container with that much padding.
  return (
    <>
      <HeldFields className="flex flex-col gap-6">
        {dateGroups.map((group) => (
          <div key={group[0][0]} className="grid gap-6 lg:grid-cols-2">
            {group.map(([name, lock, deps]) => (
              <FormField
                key={name}
                name={name}
                label={t(`fields.${name}.label`)}
                deps={[...deps]}
                required
              >
                <DateTimePicker disabled={locks[lock] ?? false} />
              </FormField>
            ))}
          </div>
        ))}
        {line}
        <FormField
          name="name"
          label={t("fields.name.label")}
          note={t("fields.name.note", { max: sessionNameLimit })}
        >
          <TextField
            autoComplete="off"
            placeholder={
              isValidDate(sessionStart) ? t("fields.name.placeholder", { sessionStart }) : undefined
            }
          />
        </FormField>
        <FormField name="address" label={t("fields.address.label")} required>
          <TextField autoComplete="off" placeholder={t("fields.address.placeholder")} />
        </FormField>
        <FormField
          name="maxTicketCount"
          label={
            <Translation
              i18nKey={`${texts}.maxTicketCount.label`}
              components={{ 1: <span className="font-normal text-neutral-medium" /> }}
            />
          }
          note={
            <Translation i18nKey={`${texts}.maxTicketCount.note`} components={{ 1: <strong /> }} />
          }
        >
          <NumberInput />
        </FormField>
        {line}
        <SessionPriceList onOpen={onOpenTicket} />
      </HeldFields>
      <FormActions
        className="-mx-4 -mb-4 md:-mx-8 md:-mb-8"
        back={{ label: t("buttons.cancel"), onClick: onCancel }}
        nextLabel={submitLabel ?? t("buttons.create")}
        onNext={onSubmit}
      />
    </>
  );
};
