/*
 * Shows the sessions of a form field as cards and turns what people do on a card into one of two
 * outcomes. Removing a session or a price goes straight to onChange as a new array. Updating or
 * duplicating only hands a draft to onOpen, so the field keeps its value until something else
 * writes the draft back. Errors are matched to cards by position in the array.
 */
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import type { GroupControl } from "../../../ui/forms/binding";
import type { GatheringSessionsValues } from "../admin-event-service/gatheringEditFormValues";
import { chosenSessionName } from "../session-form/chosenSessionName";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { errorTexts } from "./gatheringSessionsSchema";
import type { ActiveSession } from "./GatheringSessionsForm";
import { WizardSessionCard } from "./WizardSessionCard";

interface SessionListFieldProps extends GroupControl<GatheringSessionFormValues[]> {
  onOpen: (active: ActiveSession) => void;
}

/** The sessions as cards; each opens in the form of a session. */
export const SessionListField = ({
  value: sessions = [],
  onChange,
  onOpen,
  ref,
}: SessionListFieldProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringSessions" });
  const { errors } = useFormState<GatheringSessionsValues>({ name: "sessions" });
  // An empty name stays empty instead of becoming a lone suffix; "Adult" becomes "Adult - " and
  // the translated word.
  const copyOf = (name: string) => name && `${name} - ${t("copy")}`;

  // The copy goes to the end of a draft of the session, so its index is the old length: with two
  // prices it opens at index 2, marked as not saved. An index without a price does nothing.
  const duplicatePrice = (session: GatheringSessionFormValues, index: number) => {
    const price = session.prices[index];
    if (!price) return;
    // Only these members are carried over, so the copy doesn't share the id that WizardSessionCard
    // takes as a key.
    const { price: cents, maxTicketCount, targets } = price;
    onOpen({
      session: {
        ...session,
        prices: [
          ...session.prices,
          { name: copyOf(price.name), price: cents, maxTicketCount, targets },
        ],
      },
      price: { index: session.prices.length, saved: false },
    });
  };
  // Finds the session by identity, so it must be the very object in the current array. The other
  // sessions keep their references.
  const removePrice = (session: GatheringSessionFormValues, index: number) =>
    onChange?.(
      sessions.map((one) =>
        one === session ? { ...one, prices: one.prices.filter((_price, i) => i !== index) } : one,
      ),
    );

  return (
    <div ref={ref} tabIndex={-1} className="flex w-full min-w-0 flex-col gap-3 outline-none">
      {sessions.map((session, i) => (
        <WizardSessionCard
          key={session.id}
          session={session}
          errors={errorTexts(errors.sessions?.[i])}
          onUpdateClick={() => onOpen({ session })}
          onRemoveClick={() => onChange?.(sessions.filter((one) => one !== session))}
          onDuplicateClick={() =>
            onOpen({
              session: {
                ...session,
                id: crypto.randomUUID(),
                name: copyOf(chosenSessionName(session)),
              },
            })
          }
          onUpdatePriceClick={(index) => onOpen({ session, price: { index, saved: true } })}
          onDuplicatePriceClick={(index) => duplicatePrice(session, index)}
          {...(session.prices.length > 1 && {
            // Offered only from two prices up, so the last price of a session can't be removed
            // here.
            onRemovePriceClick: (index) => removePrice(session, index),
          })}
        />
      ))}
    </div>
  );
};
SessionListField.bindsValue = true as const;
