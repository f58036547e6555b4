/*
 * Renders one customer form per ticket and gathers the holders from all of them when the person
 * saves. The forms keep their own values; this component reaches them through handles that are
 * stored by ticket index. Saving asks the forms one after the other and calls `onSubmit` only if
 * each one gave a holder. Default values whose number differs from the quantity end the dialog
 * with an error instead of being shown.
 */
import { Fragment, useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useSending } from "../../../core/session/unsaved";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { RequiredFields, TicketHolder } from "./ticketHolderSchema";
import {
  TicketModalCustomerForm,
  type TicketModalCustomerFormHandle,
} from "./TicketModalCustomerForm";

export interface NamedTicketModalProps {
  /** Tickets, each with a holder of its own. */
  quantity: number;
  requiredFields: RequiredFields;
  /**
   * By position: the entry at index 0 fills the form of ticket 1. An empty list counts as given,
   * so with a quantity above zero it is a mismatch.
   */
  defaultValues?: readonly Partial<TicketHolder>[] | undefined;
  onSubmit: (holders: TicketHolder[]) => unknown;
  onClose: () => void;
}

/** Asks for the holder of each ticket; the caller puts it into a dialog. */
export const NamedTicketModal = ({
  quantity,
  requiredFields,
  defaultValues,
  onSubmit,
  onClose,
}: NamedTicketModalProps) => {
  const { t } = useTranslation();
  // A ref and not state, since the handles are read only while saving and their coming and going
  // needs no new render.
  const forms = useRef(new Map<number, TicketModalCustomerFormHandle>());
  const [saving, setSaving] = useState(false);
  useSending(saving);

  // Holders that don't go with the tickets can't be told apart.
  const isMismatched = defaultValues !== undefined && defaultValues.length !== quantity;
  // An effect event sees the latest `t` and `onClose` without making them dependencies, so a
  // caller that passes a new `onClose` on each render doesn't set off the toast again.
  const giveUp = useEffectEvent(() => {
    toast.error(t("errors:default"), { id: "ticket-holders" });
    onClose();
  });
  useEffect(() => {
    if (isMismatched) giveUp();
  }, [isMismatched]);
  // It stands after the hooks above, which must run in the same order on every render. The toast
  // and the closing wait for the effect, as rendering must have no side effects.
  if (isMismatched) return null;

  const save = async () => {
    setSaving(true);
    const holders: TicketHolder[] = [];
    for (let unit = 0; unit < quantity; unit += 1) {
      // True while all earlier forms were right. With three tickets and the second and third
      // wrong, unit 1 finds one holder and takes the focus; unit 2 still finds one, not two, and
      // only shows its errors.
      const isFirstWrong = holders.length === unit;
      // Only the first wrong form takes the focus.
      const holder = await forms.current.get(unit)?.getValues(isFirstWrong);
      // A wrong form gives undefined and the loop goes on, so the person sees the errors of all
      // forms at once.
      if (holder) holders.push(holder);
    }
    if (holders.length === quantity) await onSubmit(holders);
    setSaving(false);
  };

  return (
    <>
      <div className="flex gap-3">
        <KitIcon name="CircleWarningOutline" size={24} className="shrink-0 text-neutral-medium" />
        <Text>
          <Translation i18nKey="namedTicketModal.info" />
        </Text>
      </div>
      <Divider />
      {Array.from({ length: quantity }, (_, unit) => (
        <Fragment key={unit}>
          <Text type="heading-4" as="h3" className="mb-4">
            {t("namedTicketModal.subtitle")} {unit + 1}
          </Text>
          <TicketModalCustomerForm
            ref={(form) => {
              // React calls this with null when the form goes away; deleting the entry keeps the
              // map to forms that are mounted.
              if (form) forms.current.set(unit, form);
              else forms.current.delete(unit);
            }}
            requiredFields={requiredFields}
            defaultValues={defaultValues?.[unit]}
          />
          <Divider />
        </Fragment>
      ))}
      <div className="grid grid-cols-2 gap-4">
        <Button variant="stroke" color="neutral" disabled={saving} onClick={onClose}>
          {t("common:forms.confirmBeforeLeaveModal.submit.cancel")}
        </Button>
        <Button loading={saving} onClick={() => void save()}>
          {t("common:buttons.register")}
        </Button>
      </div>
    </>
  );
};
