// @vitest-environment happy-dom
import { cleanup, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { listenToToasts } from "../../core/notices/toasts";
import { AlertDialog } from "./AlertDialog";

// On a busy machine the first load takes longer than a test waits.
beforeAll(() => import("./DialogPanel"));
afterEach(cleanup);

/**
 * Renders the question with opened fixed to true. Since onOpenChange is a mock, the dialog stays
 * whatever it asks for, and the tests read a close from the mock's calls.
 */
const ask = async (onConfirm: () => unknown) => {
  const onOpenChange = vi.fn<(opened: boolean) => void>();
  render(
    <AlertDialog
      opened
      onOpenChange={onOpenChange}
      title="Delete?"
      confirmText="Delete"
      cancelText="Keep"
      destructive
      onConfirm={onConfirm}
    />,
  );
  const confirm = await screen.findByRole("button", { name: "Delete" });
  return { confirm, onOpenChange };
};

test("cancelling is what the keyboard meets first", async () => {
  await ask(() => undefined);
  const cancel = screen.getByRole("button", { name: "Keep" });
  // Focus moves only after the dialog has opened, hence the wait.
  await waitFor(() => expect(document.activeElement).toBe(cancel));
});

test("confirming sends once, and nothing closes the question meanwhile", async () => {
  // Replaced by the promise's own resolve once onConfirm runs, so the test decides when the
  // request ends.
  let answer = () => {};
  const onConfirm = vi.fn<() => Promise<void>>(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const { confirm, onOpenChange } = await ask(onConfirm);
  // The second click arrives while the first is still being sent and must not send again. Escape
  // then runs into the same busy state, which ignores closing.
  await userEvent.dblClick(confirm);
  await userEvent.keyboard("{Escape}");
  expect(onConfirm).toHaveBeenCalledOnce();
  expect(onOpenChange).not.toHaveBeenCalled();

  // Resolves with undefined. Only the answer false would keep the dialog open, so this one asks it
  // to close, once.
  answer();
  await waitFor(() => expect(onOpenChange).toHaveBeenCalledExactlyOnceWith(false));
});

test("a failure is told, and the question stays to be answered again", async () => {
  const told = vi.fn<() => void>();
  const stop = listenToToasts(told);
  const onConfirm = vi.fn<() => Promise<void>>(() => Promise.reject(new Error("offline")));
  const { confirm, onOpenChange } = await ask(onConfirm);
  await userEvent.click(confirm);
  await waitFor(() => expect(told).toHaveBeenCalledOnce());
  // Reaches onConfirm again only if the button stopped being busy after the failure.
  await userEvent.click(confirm);
  expect(onConfirm).toHaveBeenCalledTimes(2);
  expect(onOpenChange).not.toHaveBeenCalled();
  // Ends the subscription, so that toasts of later tests don't reach this mock.
  stop();
});
