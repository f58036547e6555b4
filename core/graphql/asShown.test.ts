// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { of, throwError } from "rxjs";
import { expect, test, vi } from "vitest";
import { listenToToasts, toast } from "../notices/toasts";
import { ChangedError, ensureAsShown, readStored } from "./asShown";

const query = gql`
  query Post {
    post
  }
`;
const read = (answer: ApolloLink) =>
  readStored(new ApolloClient({ link: answer, cache: new InMemoryCache() }), { query });
const refusal = (code: string) =>
  new ApolloLink(() =>
    throwError(
      () => new CombinedGraphQLErrors({ errors: [{ message: "", extensions: { code } }] }),
    ),
  );

test("what is gone is left to the action; what can't be read stops it", async () => {
  expect(await read(new ApolloLink(() => of({ data: { post: "text" } })))).toEqual({
    post: "text",
  });
  expect(await read(refusal("post/not-found"))).toBeUndefined();
  await expect(read(refusal("default"))).rejects.toThrow();
  await expect(read(new ApolloLink(() => throwError(() => new TypeError())))).rejects.toThrow();
});

test("only what one agrees to stops an action, which is told once", async () => {
  const said: unknown[] = [];
  listenToToasts((command) => "show" in command && said.push(command.show.content));
  const show = vi.fn();
  const shown = { text: "Lunch", likes: 1 };
  const ensure = (stored: typeof shown | null) =>
    ensureAsShown({
      id: "post",
      shown,
      read: async () => stored,
      terms: ({ text }: typeof shown) => text,
      text: "Changed",
      show,
    });
  await ensure(null);
  await ensure({ text: " lunch", likes: 2 });
  expect(show).not.toHaveBeenCalled();

  const stored = { text: "Lun", likes: 1 };
  await expect(ensure(stored)).rejects.toThrow(ChangedError);
  expect(show).toHaveBeenCalledWith(stored);
  toast.error("An error occurred");
  expect(said).toEqual(["Changed"]);

  // The next press is about what the screen shows since, and the one after that begins anew.
  await ensure({ text: "L", likes: 1 });
  await expect(ensure(stored)).rejects.toThrow(ChangedError);
});

test("other amounts are told each time", async () => {
  const order = (total: number) =>
    ensureAsShown({
      id: "cart",
      shown: { total: 10 },
      read: async () => ({ total }),
      terms: (cart) => cart,
      amounts: (cart) => cart.total,
      text: "Changed",
    });
  await expect(order(20)).rejects.toThrow(ChangedError);
  await expect(order(20)).rejects.toThrow(ChangedError);
  await order(10);
});
