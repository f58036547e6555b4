/*
 * Collects the sessions of a new event in a form and switches between their list and the form of a
 * single one. The active state decides which of the two is mounted. A saved session goes through
 * store into the outer form's list, and close then brings the list back. The outer form is created
 * in this component rather than in the list, so its values outlast the switch.
 */
import { useEffect, useEffectEvent, useRef, useState, type Ref } from "react";
import { flushSync } from "react-dom";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { Button } from "../../../ui/controls/Button";
import { Form, type FormHandle } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { takeFocus } from "../../../ui/takeFocus";
import { AdminEventCreateBeforeRouteLeaveModal } from "../admin-event-service/EventLeaveModal";
import type { GatheringSessionsValues } from "../admin-event-service/gatheringEditFormValues";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { gatheringSessionSchema } from "../session-form/gatheringSessionSchema";
import { GatheringSessionForm } from "../session-form-screen/GatheringSessionForm";
import { gatheringSessionsSchema } from "./gatheringSessionsSchema";
import { SessionListField } from "./SessionListField";

/** The session that is being written, and the ticket that is open in it. */
export interface ActiveSession {
  session: Partial<GatheringSessionFormValues>;
  price?: { index: number; saved: boolean };
}

interface GatheringSessionsFormProps {
  onSubmit: (values: GatheringSessionsValues) => unknown;
  /** Hears whether the form of one session has taken the place of the list. */
  onActiveSession?: (isActive: boolean) => void;
  isPaidGatheringEnabled: boolean;
  /**
   * Filled only while the list is shown, because the form it points to isn't mounted beside that
   * of a session.
   */
  ref?: Ref<FormHandle>;
}

/** The sessions of an event that isn't stored yet. */
export const GatheringSessionsForm = ({
  onSubmit,
  onActiveSession,
  isPaidGatheringEnabled,
  ref,
}: GatheringSessionsFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringSessions" });
  const { track } = useTracking();
  const [active, setActive] = useState<ActiveSession>();
  const form = useSchemaForm({
    validationSchema: gatheringSessionsSchema(t, gatheringSessionSchema()),
    defaultValues: { sessions: [], maxSessionPerUserCount: null },
  });
  const { isDirty, isSubmitting } = useFormState({ control: form.control });
  const sessions = useWatch({ control: form.control, name: "sessions" });

  const isActive = active !== undefined;
  // Reads the latest callback without being a dependency of the effect. A parent that passes a new
  // function on each render therefore doesn't cause another report or scroll.
  const report = useEffectEvent((value: boolean) => onActiveSession?.(value));
  useEffect(() => {
    report(isActive);
    if (isActive) window.scrollTo({ top: 0 });
    // Also runs when this component goes away, so the parent isn't left believing that a session
    // is still open.
    return () => report(false);
  }, [isActive]);

  // Setting a value from code neither marks the form as dirty nor validates it by default. The
  // leave prompt relies on the first, and an error shown on the list is renewed by the second.
  const store = (changed: GatheringSessionFormValues[]) =>
    form.setValue("sessions", changed, { shouldDirty: true, shouldValidate: true });

  const addButton = useRef<HTMLButtonElement>(null);
  /** Back to the list, where one was. */
  const close = (id = "") => {
    // The list has to be in the document before the next line looks for an element in it; an
    // ordinary state update would render too late.
    flushSync(() => setActive(undefined));
    // Focus returns to the element with the session's id. A cancelled new session has none, so the
    // add button takes it.
    (document.getElementById(id) ?? addButton.current)?.focus();
  };

  // A session counts as known once its id is in the list, which for a new one happens with its
  // first save.
  const isKnown = sessions.some(({ id }) => id === active?.session.id);
  const submitLabel = t(isKnown ? "cta.submitUpdate" : "cta.submitCreate");
  const save = (session: GatheringSessionFormValues) => {
    // An edited session keeps its place: saving b in [a, b] replaces it there, while a new c gives
    // [a, b, c].
    store(
      isKnown
        ? sessions.map((one) => (one.id === session.id ? session : one))
        : [...sessions, session],
    );
    // Must follow store, so that the list rendered by close already holds a new session and can
    // give it the focus.
    close(session.id);
  };
  const add = () => {
    track("a_gathering_session-creation_start", { session_creation_origin: "from event creation" });
    // The id is given before anything is written, so that save and close can refer to the session
    // by it.
    setActive({ session: { id: crypto.randomUUID() } });
  };

  // The leave prompt stands outside the switch and thus works in both views. It is off during a
  // submit, so a navigation that belongs to saving isn't held up.
  return (
    <>
      {active ? (
        <div
          ref={takeFocus}
          role="group"
          aria-label={submitLabel}
          tabIndex={-1}
          className="outline-none"
        >
          <GatheringSessionForm
            defaultValues={active.session}
            defaultActivePrice={active.price}
            onSubmit={save}
            onCancel={() => close(active.session.id)}
            enablePriceInput={isPaidGatheringEnabled}
            submitLabel={submitLabel}
          />
        </div>
      ) : (
        <Form ref={ref} form={form} onValid={onSubmit} className="flex flex-col gap-6">
          <FormField name="sessions" label={t("fields.sessions.label")}>
            <SessionListField onOpen={setActive} />
          </FormField>
          <Button
            variant="stroke"
            color="neutral"
            fluid
            iconLeft="PlusOutline"
            ref={addButton}
            onClick={add}
          >
            {t("fields.sessions.cta")}
          </Button>
          <hr className="border-neutral-lighter" />
          <FormField
            name="maxSessionPerUserCount"
            label={t("fields.maxSessionPerUserCount.label")}
            note={t("fields.maxSessionPerUserCount.note")}
          >
            <NumberInput />
          </FormField>
        </Form>
      )}
      <AdminEventCreateBeforeRouteLeaveModal shouldPrompt={isDirty && !isSubmitting} />
    </>
  );
};
