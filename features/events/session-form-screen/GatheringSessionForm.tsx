/*
 * Edits a session and its tickets, one of which can take the place of the session's fields. The
 * outer form holds all values, tickets included; it stays mounted but hidden while a ticket is
 * open, so nothing typed is lost. An opened ticket is edited as a copy and comes back through save
 * or cancel, which write to the prices and close it. A ticket that the address asks for is a
 * shortcut: saving it submits the whole session, and cancelling it can lead back to the session's
 * page.
 */
import { Suspense, useRef, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { flushSync } from "react-dom";
import { useFormState } from "react-hook-form";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { Form, type FormHandle } from "../../../ui/forms/Form";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { LeaveGuard } from "../../../ui/navigation/LeaveGuard";
import {
  AdminEventCreateBeforeRouteLeaveModal,
  AdminEventUpdateBeforeRouteLeaveModal,
} from "../admin-event-service/EventLeaveModal";
import { chosenSessionName } from "../session-form/chosenSessionName";
import type {
  GatheringSessionFormValues,
  GatheringSessionPriceValue,
} from "../session-form/gatheringSessionFormValues";
import { gatheringSessionSchema } from "../session-form/gatheringSessionSchema";
import { sessionDateLocks } from "../session-form/sessionDateLocks";
import type { OpenTicket } from "./openTicket";
import { SessionFields } from "./SessionFields";
import { useTicketOfAddress } from "./useTicketOfAddress";

/**
 * Loaded apart from the session's form, when a ticket is first drawn; the Suspense below fills the
 * wait.
 */
const GatheringSessionPriceForm = patientLazy(() => import("./GatheringSessionPriceForm"));

interface GatheringSessionFormProps {
  defaultValues?: Partial<GatheringSessionFormValues>;
  /** Hears which values were changed too. */
  onSubmit: (
    values: GatheringSessionFormValues,
    changed: Partial<GatheringSessionFormValues>,
  ) => unknown;
  onCancel: () => unknown;
  submitLabel?: string;
  /** What has begun of a stored session can't be changed any more. */
  isSessionAlreadyPersisted?: boolean;
  /** The company may sell places. */
  enablePriceInput: boolean;
  /** A ticket to open at once. */
  defaultActivePrice?: { index: number; saved: boolean } | undefined;
  /** The stored session, to go back to when a ticket was opened from there. */
  gatheringId?: string;
  sessionId?: string;
}

/** A session of an event with its tickets, each of which opens in the form's place. */
export const GatheringSessionForm = ({
  defaultValues,
  onSubmit,
  onCancel,
  submitLabel,
  isSessionAlreadyPersisted = false,
  enablePriceInput,
  defaultActivePrice,
  gatheringId,
  sessionId,
}: GatheringSessionFormProps) => {
  const navigate = useNavigate();
  const handle = useRef<FormHandle>(null);
  // Worked out once, from the values the form opened with, so the locks don't move while somebody
  // types. A new session passes undefined, as nothing of it has begun.
  const [locks] = useState(() =>
    sessionDateLocks(isSessionAlreadyPersisted ? defaultValues : undefined),
  );
  // The three values before the spread only fill gaps in defaultValues. The name comes after it,
  // so chosenSessionName has the last word.
  const form = useSchemaForm<GatheringSessionFormValues>({
    validationSchema: gatheringSessionSchema(locks),
    mode: "onSubmit",
    defaultValues: {
      address: "",
      maxTicketCount: null,
      prices: [],
      ...defaultValues,
      name: chosenSessionName(defaultValues),
    },
  });
  const { isDirty, isSubmitting, isSubmitted } = useFormState({ control: form.control });

  const ticketOfAddress = useTicketOfAddress(defaultValues?.prices ?? []);
  const [isFromAddress, setIsFromAddress] = useState(Boolean(ticketOfAddress));
  // defaultActivePrice goes before the ticket of the address. If its index points at no price, the
  // latter is opened instead, or none.
  const [ticket, setTicket] = useState<OpenTicket | undefined>(() => {
    const price = defaultActivePrice && defaultValues?.prices?.[defaultActivePrice.index];
    return price
      ? { index: defaultActivePrice.index, isSaved: defaultActivePrice.saved, price }
      : ticketOfAddress;
  });

  const close = () => {
    setTicket(undefined);
    setIsFromAddress(false);
  };
  // Marks the form as changed, so the guard asks before leaving. Errors are looked for at once
  // only after a first try to submit; a session that is still being filled in stays quiet.
  const setPrices = (prices: GatheringSessionPriceValue[]) =>
    form.setValue("prices", prices, {
      shouldDirty: true,
      shouldValidate: isSubmitted,
    });

  // Puts the edited ticket back in its place: with three prices and index 1, the second is
  // replaced and the other two stay as they are. toSpliced works on a copy, so the array held by
  // the form isn't changed in place.
  const save = (price: GatheringSessionPriceValue) => {
    if (!ticket) return undefined;
    // The form hands over what has changed as it was last drawn.
    flushSync(() => setPrices(form.getValues("prices").toSpliced(ticket.index, 1, price)));
    // What submit returns is handed on, so the ticket's editor can wait for it. The ticket isn't
    // closed here, and onInvalid closes it if the session doesn't pass its checks.
    if (isFromAddress) return handle.current?.submit();
    return close();
  };
  // A ticket that was never saved already has an entry in the prices, which has to go again. It is
  // found by index, as names may repeat. A saved one needs no undoing, because its editor worked
  // on a copy.
  const cancel = () => {
    if (ticket && !ticket.isSaved)
      setPrices(form.getValues("prices").filter((_price, i) => i !== ticket.index));
    if (!isFromAddress || !gatheringId || !sessionId) return close();
    // Dropping the unsaved ticket may have marked the form as changed, so the guard is passed over
    // for this step.
    return navigate({
      to: "/admin/gathering/$gatheringId/$sessionId",
      params: { gatheringId, sessionId },
      ignoreBlocker: true,
    });
  };

  // Changes don't count as unsaved while a submit runs, so onSubmit can lead to another page
  // without a question. The ticket's form gets the session's values as they are when it is drawn.
  return (
    <LeaveGuard
      isUnsaved={isDirty && !isSubmitting}
      Question={
        isSessionAlreadyPersisted
          ? AdminEventUpdateBeforeRouteLeaveModal
          : AdminEventCreateBeforeRouteLeaveModal
      }
    >
      <Form
        ref={handle}
        form={form}
        onValid={onSubmit}
        // A ticket was saved, but its session can't be: the form shows why.
        onInvalid={close}
        className={ticket ? "hidden" : "flex flex-col gap-6"}
      >
        {!ticket && (
          <SessionFields
            locks={locks}
            onOpenTicket={setTicket}
            onCancel={onCancel}
            onSubmit={() => handle.current?.submit()}
            submitLabel={submitLabel}
          />
        )}
      </Form>
      {ticket && (
        <Suspense fallback={<PageLoader />}>
          <GatheringSessionPriceForm
            price={ticket.price}
            session={form.getValues()}
            enablePriceInput={enablePriceInput}
            onSave={save}
            onCancel={cancel}
          />
        </Suspense>
      )}
    </LeaveGuard>
  );
};
