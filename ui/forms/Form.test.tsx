// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import i18next from "i18next";
import { afterEach, expect, test, vi } from "vitest";
import * as z from "zod/mini";
import { LocalizationProvider } from "../../core/i18n/LocalizationProvider";
import { hasUnsaved } from "../../core/session/unsaved";
import { Form } from "./Form";
import { FormField } from "./FormField";
import { CurrencyInput } from "./inputs/CurrencyInput";
import { InputDate } from "./inputs/dates/InputDate";
import { NumberInput } from "./inputs/NumberInput";
import { SubmitButton } from "./SubmitButton";
import { TextField } from "./TextField";
import { useSchemaForm } from "./useSchemaForm";

// Unmounts what a test rendered. A second Sample left in the document would make every lookup by
// label or button name ambiguous.
afterEach(cleanup);

/**
 * Two rules of name can fail at once: "1" is shorter than three characters and no letter, so it
 * gives both messages. The nullable numbers accept an emptied field as null.
 */
const schema = z.object({
  name: z.string().check(z.minLength(3, "Too short"), z.regex(/^[a-z]*$/, "Only letters")),
  repeat: z.string(),
  seats: z.nullable(z.number("A number")),
  day: z.iso.date("A date"),
  amount: z.nullable(z.number()),
});
/**
 * Compares two fields but reports on repeat alone, so the message stands under "Again" even when
 * "Name" was the one edited.
 */
const sameName = z.refine<z.output<typeof schema>>(({ name, repeat }) => name === repeat, {
  path: ["repeat"],
  error: "Not the same",
});

/**
 * The defaults pass every rule, so an untouched Sample can be sent at once. Tests that don't look
 * at the outcome leave onValid out.
 */
const Sample = ({ onValid }: { onValid?: (values: unknown, dirty: unknown) => unknown }) => {
  const form = useSchemaForm({
    validationSchema: schema.check(sameName),
    defaultValues: { name: "ada", repeat: "ada", seats: 1, day: "2024-02-29", amount: 1250 },
  });
  return (
    <Form form={form} onValid={onValid ?? (() => undefined)}>
      <FormField name="name" label="Name">
        <TextField />
      </FormField>
      <FormField name="repeat" label="Again" deps={["name"]}>
        <TextField />
      </FormField>
      <FormField name="seats" label="Seats">
        <NumberInput />
      </FormField>
      <FormField name="day" label="Day">
        <InputDate name="day" />
      </FormField>
      <FormField name="amount" label="Amount">
        <CurrencyInput />
      </FormField>
      <SubmitButton>Send</SubmitButton>
    </Form>
  );
};

/**
 * Leaves the field after changing it, since a change event alone doesn't blur. Tests that need a
 * field still being written in must not use this.
 */
const retype = (label: string, text: string) => {
  const field = screen.getByLabelText(label);
  fireEvent.change(field, { target: { value: text } });
  fireEvent.blur(field);
  return field;
};
/**
 * Gives the attribute and not a boolean: "true" while the form is being sent, null otherwise.
 */
const isBusy = () => screen.getByRole("button", { name: "Send" }).getAttribute("aria-busy");
const send = () => fireEvent.click(screen.getByRole("button", { name: "Send" }));

// The lines are found through aria-describedby, as a screen reader would, and not by their place
// in the page. textContent joins them without a space, hence "Too shortOnly letters".
test("every failing rule has its line, tied to the field, which takes the focus", async () => {
  const onValid = vi.fn();
  render(<Sample onValid={onValid} />);
  retype("Name", "1");
  send();
  await screen.findByText("Too short");
  const field = screen.getByLabelText("Name");
  expect(document.getElementById(field.getAttribute("aria-describedby")!)?.textContent).toBe(
    "Too shortOnly letters",
  );
  expect(document.activeElement).toBe(field);
  expect(onValid).not.toHaveBeenCalled();
});

test("what is wrong is read out once its field was left, not while it is written or sent", async () => {
  render(<Sample />);
  const field = screen.getByLabelText("Name");
  // A change event brings no key event with it, so the key press that typing would cause is fired
  // first. There is no blur: the field still counts as being written in.
  const write = (text: string) => {
    fireEvent.keyDown(field);
    fireEvent.change(field, { target: { value: text } });
  };
  // Reads the texts with the alert role only; a line that is merely visible doesn't count.
  const alerts = () => screen.queryAllByRole("alert").map(({ textContent }) => textContent);
  // Sent without leaving the field: both lines appear, but neither is an alert until the blur
  // below.
  write("1");
  send();
  await screen.findByText("Too short");
  expect(alerts()).toEqual([]);
  fireEvent.blur(field);
  await waitFor(() => expect(alerts()).toEqual(["Too short", "Only letters"]));
  write("ada");
  await waitFor(() => expect(alerts()).toEqual([]));
  // Four characters satisfy the length rule, so just "Only letters" comes back. Its element is
  // kept to show below that the alert is a new element and not the same one with a role added.
  write("ada1");
  const silent = await screen.findByText("Only letters");
  expect(alerts()).toEqual([]);
  fireEvent.blur(field);
  await waitFor(() => expect(alerts()).toEqual(["Only letters"]));
  // One that was there before and gets the role isn't read out.
  expect(silent.isConnected).toBe(false);

  // Enter leaves the focus in the field: what is still wrong is read out again.
  const readBefore = screen.getByRole("alert");
  // A fired key event doesn't submit a form by itself, so the press on Enter and the sending are
  // two steps.
  fireEvent.keyDown(field, { key: "Enter" });
  send();
  await waitFor(() => expect(screen.getByRole("alert")).not.toBe(readBefore));

  // Where it leads to another wrong field, that one is read by itself.
  const other = screen.getByLabelText("Again");
  // "Name" still holds "ada1" while "Again" holds "ada". Sending from "Again" moves the focus to
  // "Name", the first wrong field, and the new line under "Again" stays silent.
  other.focus();
  fireEvent.keyDown(other, { key: "Enter" });
  send();
  await waitFor(() => expect(document.activeElement).toBe(field));
  await screen.findByText("Not the same");
  expect(alerts()).toEqual([]);
});

// "Again" is never touched here. Its line comes and goes only because deps names the other field:
// "grace" differs from "ada", then "ada" matches again.
test("a field is checked again when one that it depends on changes", async () => {
  render(<Sample />);
  retype("Name", "grace");
  await screen.findByText("Not the same");
  retype("Name", "ada");
  await waitFor(() => expect(screen.queryByText("Not the same")).toBeNull());
});

// The typed texts arrive as the schema's types: "12 places" as 12, month-first 04/03/2024 as
// 2024-04-03, and "1 234,5" as 123450, counted in hundredths. The second argument holds just these
// three, since name and repeat were left alone.
test("hands over converted values, and apart from them those that changed", async () => {
  const onValid = vi.fn();
  render(<Sample onValid={onValid} />);
  retype("Seats", "12 places");
  retype("Day", "04/03/2024");
  retype("Amount", "1 234,5");
  send();
  const changed = { seats: 12, day: "2024-04-03", amount: 123_450 };
  await waitFor(() =>
    expect(onValid).toHaveBeenCalledWith(
      { name: "ada", repeat: "ada", ...changed },
      changed,
      expect.anything(),
    ),
  );
});

// Going back to "ada" equals the default, yet it must be handed over: "grace" was already sent in
// between and may be stored. Only a reset makes the current values the new starting point. The
// city, never edited, stays out of the nested object.
test("what was tried and put back counts as changed, until the form begins anew", async () => {
  const onValid = vi.fn();
  const Saved = () => {
    const form = useSchemaForm({
      validationSchema: z.object({ person: z.object({ name: z.string(), city: z.string() }) }),
      defaultValues: { person: { name: "ada", city: "Lyon" } },
    });
    return (
      <Form form={form} onValid={onValid}>
        <FormField name="person.name" label="Name">
          <TextField />
        </FormField>
        <SubmitButton>Send</SubmitButton>
        <button type="button" onClick={() => form.reset(form.getValues())}>
          Begin
        </button>
      </Form>
    );
  };
  render(<Saved />);
  // Clearing the mock first keeps the wait from passing on an earlier call. Waiting until the
  // button is idle matters as well, because Form drops a submit that comes while another is
  // running.
  const changedNext = async () => {
    onValid.mockClear();
    send();
    await waitFor(() => expect(onValid).toHaveBeenCalled());
    await waitFor(() => expect(isBusy()).toBeNull());
    return onValid.mock.lastCall?.[1];
  };
  retype("Name", "grace");
  expect(await changedNext()).toEqual({ person: { name: "grace" } });
  retype("Name", "ada");
  expect(await changedNext()).toEqual({ person: { name: "ada" } });
  fireEvent.click(screen.getByText("Begin"));
  expect(await changedNext()).toEqual({});
});

// The stored city turns from Lyon to Paris while "grace" is typed: the untouched field follows,
// the edited one stays and still counts as unsaved.
test("values that come while the person types leave that unsaved, and a save begins anew", async () => {
  const onValid = vi.fn();
  const Followed = ({ stored }: { stored: { name: string; city: string } }) => {
    const form = useSchemaForm({
      validationSchema: z.object({ name: z.string(), city: z.string() }),
      defaultValues: stored,
      values: stored,
    });
    return (
      <Form form={form} onValid={onValid}>
        <FormField name="name" label="Name">
          <TextField />
        </FormField>
        <FormField name="city" label="City">
          <TextField />
        </FormField>
        <SubmitButton>Send</SubmitButton>
        <button type="button" onClick={() => form.reset(form.getValues())}>
          Begin
        </button>
      </Form>
    );
  };
  const { rerender } = render(<Followed stored={{ name: "ada", city: "Lyon" }} />);
  retype("Name", "grace");
  rerender(<Followed stored={{ name: "ada", city: "Paris" }} />);
  expect(screen.getByLabelText("City")).toHaveProperty("value", "Paris");
  expect(screen.getByLabelText("Name")).toHaveProperty("value", "grace");
  await waitFor(() => expect(hasUnsaved()).toBe(true));
  // Stands for a finished save. Without this reset, the name would be handed over along with the
  // city at the end.
  fireEvent.click(screen.getByText("Begin"));
  await waitFor(() => expect(hasUnsaved()).toBe(false));
  retype("City", "Nice");
  send();
  await waitFor(() => expect(onValid).toHaveBeenCalled());
  expect(onValid.mock.lastCall?.[1]).toEqual({ city: "Nice" });
});

// February has no 31st day. The schema refuses the value, and the person still sees what was typed
// and can correct it.
test("text that is no date stays in the field and is refused", async () => {
  render(<Sample />);
  const field = retype("Day", "02/31/2024");
  send();
  await screen.findByText("A date");
  expect(field).toHaveProperty("value", "02/31/2024");
});

test("half-typed text marks no day in the calendar", async () => {
  render(<Sample />, {
    wrapper: (props) => <LocalizationProvider i18n={i18next} {...props} />,
  });
  // Counts marked days in the whole document: one for the default date, none once the text is no
  // full date.
  const chosen = () => document.querySelectorAll("[aria-selected=true]").length;
  fireEvent.click(screen.getByLabelText("Day"));
  // The calendar is loaded first.
  await waitFor(() => expect(chosen()).toBe(1));
  // The year has only two digits yet. The grid must still be there, or a count of zero would
  // merely mean that the calendar had closed.
  retype("Day", "03/04/26");
  expect(screen.getByRole("grid")).toBeTruthy();
  expect(chosen()).toBe(0);
});

/**
 * Seats has no default, so it begins as undefined, which the schema allows.
 */
const Unanswered = () => {
  const form = useSchemaForm({
    validationSchema: z.object({ name: z.string(), seats: z.optional(z.number()) }),
    mode: "onChange",
    defaultValues: { name: "ada" },
  });
  return (
    <Form form={form}>
      <FormField name="name" label="Name">
        <TextField />
      </FormField>
      <FormField name="seats" label="Seats">
        <NumberInput />
      </FormField>
    </Form>
  );
};

// Waiting for true first proves that edits are noticed at all. Back at "ada", nothing may be left
// over from the seats field that was never filled in.
test("a field that begins without a value is no unsaved change", async () => {
  render(<Unanswered />);
  retype("Name", "grace");
  await waitFor(() => expect(hasUnsaved()).toBe(true));
  retype("Name", "ada");
  await waitFor(() => expect(hasUnsaved()).toBe(false));
});

test("is sent once, however often it is submitted before the answer", async () => {
  // Holds the resolver of the latest call, so the test decides when the save ends.
  let answer = () => {};
  const onValid = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  render(<Sample onValid={onValid} />);
  // Two presses in a row, the second before the check of the first has finished; the third comes
  // while onValid is pending. Form's ref blocks both, where state alone would be set too late for
  // the second.
  send();
  send();
  await waitFor(() => expect(onValid).toHaveBeenCalled());
  send();
  expect(isBusy()).toBe("true");
  expect(onValid).toHaveBeenCalledTimes(1);
  answer();
  await waitFor(() => expect(isBusy()).toBeNull());
  send();
  await waitFor(() => expect(onValid).toHaveBeenCalledTimes(2));
});

test("is busy until all is saved, also when new values come in between", async () => {
  let finish = () => {};
  const Refilled = () => {
    const form = useSchemaForm({
      validationSchema: z.object({ name: z.string() }),
      defaultValues: { name: "ada" },
    });
    // Resets the form in the middle of its own save. The button must stay busy until finish is
    // called, which is why Form keeps a submitting state of its own, apart from that of
    // react-hook-form.
    const save = () => {
      form.reset({ name: "grace" });
      return new Promise<void>((resolve) => (finish = resolve));
    };
    return (
      <Form form={form} onValid={save}>
        <FormField name="name" label="Name">
          <TextField />
        </FormField>
        <SubmitButton>Send</SubmitButton>
      </Form>
    );
  };
  render(<Refilled />);
  send();
  await waitFor(() => expect(screen.getByLabelText("Name")).toHaveProperty("value", "grace"));
  expect(isBusy()).toBe("true");
  finish();
  await waitFor(() => expect(isBusy()).toBeNull());
});
