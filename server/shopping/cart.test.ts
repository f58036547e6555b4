import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

test("everyone has a cart of their own, the same each time", async () => {
  const app = createApp({ instant: true });
  const cartOf = async (account: string) => {
    const { ask } = await visit(app, account);
    const { data } = await ask("{ viewer { activeCart { id cartItemsQuantity } } }");
    return (data as { viewer: { activeCart: object } }).viewer.activeCart;
  };
  const first = await cartOf("employee");
  expect(first).toMatchObject({ cartItemsQuantity: 0 });
  expect(await cartOf("employee")).toEqual(first);
  expect(await cartOf("new")).not.toEqual(first);
});
