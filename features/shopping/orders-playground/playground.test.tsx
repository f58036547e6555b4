// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import DevPlaygroundContainer from "./DevPlaygroundContainer";

/**
 * The groups never change during the test, so only saving and clearing can alter what is shown.
 */
const live = [{ date: "2026-12-24", invoiceIdentifier: "FA-1", orderId: "order-1" }];

test("a group that a developer has edited shows until it is cleared; what is no list is refused", async () => {
  const alert = vi.fn();
  vi.stubGlobal("alert", alert);
  vi.spyOn(console, "error").mockImplementation(() => {});
  render(
    <DevPlaygroundContainer groupedOrders={live}>
      {(groups) => groups.map(({ orderId, date }) => <p key={orderId}>{`${orderId}: ${date}`}</p>)}
    </DevPlaygroundContainer>,
  );
  // A string name has to match in full, so "Playground" doesn't also find "Clear Playground".
  const press = async (name: string) =>
    fireEvent.click(await screen.findByRole("button", { name }));
  await press("Orders test Playground");
  await press("Playground");
  // Found once and used for all three saves, since a refused text leaves the dialog open.
  const editor = await screen.findByLabelText("JSON à modifier :");
  const save = async (value: string) => {
    fireEvent.change(editor, { target: { value } });
    await press("Enregistrer");
  };

  await save("{}");
  expect(alert).toHaveBeenLastCalledWith("La donnée doit être un tableau.");
  await save("[{");
  expect(alert).toHaveBeenLastCalledWith("Erreur lors du parsing du JSON.");
  // `getByText` throws when nothing matches, so it is the check that neither refused text reached
  // the page.
  screen.getByText("order-1: 2026-12-24");

  // Only the date differs, so the order keeps its id and its key.
  await save(JSON.stringify(live).replace("2026-12-24", "2020-02-29"));
  screen.getByText("order-1: 2020-02-29");
  await press("Clear Playground");
  screen.getByText("order-1: 2026-12-24");
});
