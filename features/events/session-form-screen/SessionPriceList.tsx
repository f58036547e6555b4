/*
 * Shows the tickets in the form's prices field as cards, with a button to add one. Adding, editing
 * and copying leave the field alone and pass an index and a price to onOpen; removal is what this
 * list writes itself. A ticket with an id is first put in toDelete, which opens the confirm
 * dialog, while one without an id goes at once.
 */
import { useState } from "react";
import { useController, useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { RuleMessages } from "../../targeting/criterion-inputs/RuleMessages";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { copyPrice, emptyPrice } from "../session-form/newPrice";
import type { OpenTicket } from "./openTicket";
import { GatheringSessionsFormCard } from "./GatheringSessionsFormCard";
import { PriceDeleteConfirmModal, type TicketToDelete } from "./PriceDeleteConfirmModal";

/** The tickets of the session that the form around it holds. */
export const SessionPriceList = ({ onOpen }: { onOpen: (ticket: OpenTicket) => void }) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringSession.fields.prices" });
  const { field } = useController<GatheringSessionFormValues, "prices">({ name: "prices" });
  // Set by an error on the list as a whole as well as by one inside a single ticket; both show the
  // same message below.
  const { errors } = useFormState<GatheringSessionFormValues>({ name: "prices" });
  const [toDelete, setToDelete] = useState<TicketToDelete>();
  // The length is the place just after the last ticket: with three tickets, a new or copied one
  // opens at index 3.
  const prices = field.value;
  // Makes a new array instead of changing the form's value in place. Later tickets move up: taking
  // 1 out of three leaves the former 2 at 1, so an index holds only for the list it was read from.
  const remove = (index: number) => field.onChange(prices.filter((_price, i) => i !== index));

  // The ref lets react-hook-form focus this group when prices is in error; a div can take that
  // focus only with a tabIndex.
  return (
    <div
      ref={field.ref}
      role="group"
      aria-label={t("label")}
      tabIndex={-1}
      className="flex flex-col gap-3 outline-none"
    >
      {prices.map((price, index) => (
        <div key={price.id ?? index} className="rounded-xl border border-neutral-lighter px-4 py-3">
          <GatheringSessionsFormCard
            price={price}
            variant="default"
            onEdit={() => onOpen({ index, isSaved: true, price })}
            onDuplicate={() =>
              onOpen({ index: prices.length, isSaved: false, price: copyPrice(price) })
            }
            {...(!price.ticketsCount && {
              // Left out once somebody has taken the ticket, so its menu offers no removal; a
              // ticketsCount of 0 or none allows it.
              onRemove: () =>
                price.id ? setToDelete({ id: price.id, name: price.name, index }) : remove(index),
            })}
          />
        </div>
      ))}
      <Button
        variant="stroke"
        color="neutral"
        fluid
        iconLeft="PlusOutline"
        onClick={() => onOpen({ index: prices.length, isSaved: false, price: emptyPrice })}
      >
        {t("ctaAdd")}
      </Button>
      <RuleMessages
        icon="WarningTriangleOutline"
        messages={errors.prices ? [t("errors")] : undefined}
      />
      <PriceDeleteConfirmModal
        ticket={toDelete}
        onClose={() => setToDelete(undefined)}
        onRemove={({ index }) => remove(index)}
      />
    </div>
  );
};
