// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { of, throwError } from "rxjs";
import { expect, test, vi } from "vitest";
import { listenToToasts, toast } from "../notices/toasts";
import { ChangedError, ensureAsShown, readStored } from "./asShown";
import { ownChangesLink } from "./ownChanges";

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

test("only what one agrees to stops an action, and each change is told once", async () => {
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

  // Pressed again, it goes through, also when the screen still shows it as before.
  await ensure({ text: "LUN", likes: 3 });
  // The next change is news, and so is the way back to what was told before.
  await expect(ensure({ text: "L", likes: 1 })).rejects.toThrow(ChangedError);
  await expect(ensure(stored)).rejects.toThrow(ChangedError);
  await ensure(stored);

  // Who has changed something since doesn't mean what they were told before.
  const link = ApolloLink.from([ownChangesLink, new ApolloLink(() => of({ data: {} }))]);
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  await client.mutate({ mutation: gql("mutation { rename }") });
  await expect(ensure(stored)).rejects.toThrow(ChangedError);
});
