// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import * as z from "zod/mini";
import { useSending, useUnsaved } from "../../core/session/unsaved";
import { Form } from "../forms/Form";
import { FormField } from "../forms/FormField";
import { TextField } from "../forms/TextField";
import { useSchemaForm } from "../forms/useSchemaForm";
import { Drawer } from "./Drawer";

// On a busy machine the first load takes longer than a test waits.
beforeAll(() => import("./DrawerPanel"));
afterEach(cleanup);

const Drawers = ({ persistent = false }) => {
  const [opened, setOpened] = useState(["cart", "offer"]);
  return ["cart", "offer"].map((name) => (
    <Drawer
      key={name}
      isOpen={opened.includes(name)}
      onCloseModal={() => setOpened((names) => names.filter((other) => other !== name))}
      disableBackgroundClick={persistent}
      label={name}
    >
      {name}
    </Drawer>
  ));
};

const openNames = () =>
  screen
    .queryAllByRole("dialog", { hidden: true })
    .filter((dialog) => dialog.hasAttribute("data-open"))
    .map((dialog) => dialog.getAttribute("aria-label"));

test("Escape closes the drawer in front, and the page scrolls again after the last", async () => {
  render(<Drawers />);
  await waitFor(() => expect(openNames()).toEqual(["cart", "offer"]));
  expect(document.body.style.overflow).toBe("hidden");

  await userEvent.keyboard("{Escape}");
  await waitFor(() => expect(openNames()).toEqual(["cart"]));
  expect(document.body.style.overflow).toBe("hidden");

  await userEvent.keyboard("{Escape}");
  await waitFor(() => expect(openNames()).toEqual([]));
  expect(document.body.style.overflow).toBe("unset");
});

test("a drawer that ignores its background ignores Escape too, and its button closes it", async () => {
  render(<Drawers persistent />);
  await waitFor(() => expect(openNames()).toHaveLength(2));
  await userEvent.keyboard("{Escape}");
  expect(openNames()).toHaveLength(2);
  await userEvent.click(screen.getAllByRole("button", { hidden: true }).at(-1)!);
  await waitFor(() => expect(openNames()).toEqual(["cart"]));
});

test("an Escape that ended something inside, such as a drag, closes nothing", async () => {
  render(<Drawers />);
  await waitFor(() => expect(openNames()).toHaveLength(2));
  const endDrag = (event: Event) => event.preventDefault();
  document.addEventListener("keydown", endDrag, { capture: true, once: true });
  await userEvent.keyboard("{Escape}");
  expect(openNames()).toHaveLength(2);
  await userEvent.keyboard("{Escape}");
  await waitFor(() => expect(openNames()).toEqual(["cart"]));
});

test("drawers leave nothing in the page, not even a container they had to make", async () => {
  const { unmount } = render(<Drawers />);
  await waitFor(() => expect(document.querySelectorAll("#root > .portal")).toHaveLength(2));
  unmount();
  expect(document.getElementById("root")).toBeNull();
  expect(document.body.style.overflow).toBe("unset");
});

const Typed = () => {
  useUnsaved(true);
  return null;
};

test("a question that was open when its drawer closed doesn't come back with it", async () => {
  const drawer = (isOpen: boolean) => (
    <Drawer isOpen={isOpen} onCloseModal={() => {}} label="session">
      <Typed />
    </Drawer>
  );
  const { rerender } = render(drawer(true));
  await waitFor(() => expect(openNames()).toEqual(["session"]));
  await userEvent.keyboard("{Escape}");
  await waitFor(() => expect(openNames()).toHaveLength(2));
  rerender(drawer(false));
  await waitFor(() => expect(openNames()).toEqual([]));
  rerender(drawer(true));
  await waitFor(() => expect(openNames()).toEqual(["session"]));
});

const Address = ({ form }: { form: ReturnType<typeof useAddressForm> }) => (
  <Form form={form}>
    <FormField name="email" label="Address">
      <TextField />
    </FormField>
  </Form>
);
const useAddressForm = () =>
  useSchemaForm({
    validationSchema: z.object({ email: z.string() }),
    defaultValues: { email: "" },
  });
const OwnAddress = () => <Address form={useAddressForm()} />;

test.each([
  ["in the drawer goes away with it, so it asks", false, 2],
  ["outside the drawer stays, so nothing is asked", true, 0],
])("what is held %s", async (_name, isOutside, open) => {
  const Page = () => {
    const form = useAddressForm();
    const [isOpen, setIsOpen] = useState(true);
    return (
      <Drawer isOpen={isOpen} onCloseModal={() => setIsOpen(false)} label="test mail">
        {isOutside ? <Address form={form} /> : <OwnAddress />}
      </Drawer>
    );
  };
  render(<Page />);
  await userEvent.type(await screen.findByRole("textbox"), "a");
  await userEvent.keyboard("{Escape}");
  await waitFor(() => expect(openNames()).toHaveLength(open));
});

const Sent = ({ isSending }: { isSending: boolean }) => {
  useSending(isSending);
  return null;
};

test("what is being sent keeps its drawer open, so that its answer can't close another", async () => {
  const Sending = ({ isSending }: { isSending: boolean }) => {
    const [isOpen, setIsOpen] = useState(true);
    return (
      <Drawer isOpen={isOpen} onCloseModal={() => setIsOpen(false)} label="contact">
        <Sent isSending={isSending} />
      </Drawer>
    );
  };
  const { rerender } = render(<Sending isSending />);
  await waitFor(() => expect(openNames()).toEqual(["contact"]));
  await userEvent.keyboard("{Escape}");
  await userEvent.click(screen.getByRole("button"));
  expect(openNames()).toEqual(["contact"]);
  rerender(<Sending isSending={false} />);
  await userEvent.keyboard("{Escape}");
  await waitFor(() => expect(openNames()).toEqual([]));
});

test("a connection that hangs keeps nobody in a drawer", async () => {
  const close = vi.fn();
  vi.useFakeTimers();
  try {
    render(
      <Drawer isOpen onCloseModal={close} label="contact">
        <Sent isSending />
      </Drawer>,
    );
    await act(() => vi.advanceTimersByTimeAsync(1000));
    fireEvent.click(screen.getByRole("button"));
    expect(close).not.toHaveBeenCalled();
    await act(() => vi.advanceTimersByTimeAsync(20_000));
    fireEvent.click(screen.getByRole("button"));
    expect(close).toHaveBeenCalled();
  } finally {
    vi.useRealTimers();
  }
});
