// @vitest-environment happy-dom
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import * as z from "zod/mini";
import { toast } from "../../core/notices/toasts";
import { useCorrection } from "./useCorrection";
import { useSchemaForm } from "./useSchemaForm";

const record = {
  title: "Canteen",
  text: "<p>Begun</p>",
  people: ["ines", "marc"],
  files: [{ id: "menu", src: "/menu?signed=1" }],
  contents: [{ contentId: "menu" }],
  address: { address1: "3 rue des Lilas", city: "Grenoble" } as object | null,
  options: { isOpen: true } as object,
};
type Values = typeof record;

/** A form that begins with the record, and somebody else at work on it. */
const begin = (other: Partial<Values> = {}) => {
  // The form and the store begin with the same values, so a difference arises only through `store`
  // or through what a test writes.
  const start = { ...record, ...other };
  let stored: object | undefined = start;
  const { result, rerender } = renderHook(
    (values: Values) => {
      const form = useSchemaForm<Values>({
        validationSchema: z.looseObject({}) as unknown as z.ZodMiniType<Values, Values>,
        defaultValues: values,
        values,
      });
      const read = async () => {
        // An Error handed to `store` makes the reading fail, as a refused query would.
        if (stored instanceof Error) throw stored;
        return stored;
      };
      return { form, correct: useCorrection(form, read) };
    },
    { initialProps: start },
  );
  // The form object stays the same between renders, so it can be handed out once. `correct` is a
  // new function after a render and is therefore looked up when called.
  return {
    form: result.current.form,
    /** The form follows what is stored. */
    read: () => rerender({ ...record, ...stored }),
    store: (theirs: object | undefined) => {
      // Lays `theirs` on the original record, not on what was stored last: an earlier `store`
      // leaves nothing behind. Undefined stays undefined and stands for a deleted record.
      stored = theirs instanceof Error ? theirs : theirs && { ...record, ...theirs };
    },
    // `written` is sent as a whole record, while `changed` names only what the person touched.
    // They differ for an address, written whole though only its city was changed.
    correct: (written: object, changed = written) =>
      result.current.correct({ ...record, ...written }, changed),
  };
};

/**
 * Moves the street but keeps the city, so that it doesn't collide with a change of the city alone.
 */
const moved = { address1: "8 quai Perrière", city: "Grenoble" };
const lyon = { address: { ...record.address, city: "Lyon" } };

// A row holds what is written, what somebody else stores, what must come out and, where it differs
// from the first, what was changed. For the people, Ines and Marc were there before: Ines stays
// out as the writer removed her, Lea is the writer's addition and Omar the other's. Files are
// matched by id, so a newly signed `src` doesn't bring back the menu that was taken out.
test.each<[string, object, object, object, object?]>([
  [
    "a record",
    { title: "Tea" },
    { text: "<p>Theirs</p>" },
    { title: "Tea", text: "<p>Theirs</p>" },
  ],
  [
    "a list of people",
    { people: ["marc", "lea"] },
    { people: ["ines", "marc", "omar"] },
    { people: ["marc", "lea", "omar"] },
  ],
  [
    "a list of files",
    { files: [{ id: "menu", src: "/menu?signed=2" }, { id: "plan" }] },
    { files: [] },
    { files: [{ id: "plan" }] },
  ],
  [
    "an e-mail's contents",
    { contents: [{ contentId: "menu" }, { contentId: "plan" }] },
    { contents: [{ contentId: "news" }, { contentId: "menu" }] },
    { contents: [{ contentId: "menu" }, { contentId: "plan" }, { contentId: "news" }] },
  ],
  [
    "an address",
    lyon,
    { address: moved },
    { address: { ...moved, city: "Lyon" } },
    { address: { city: "Lyon" } },
  ],
])(
  "of %s, two people keep what each has changed",
  async (_what, written, theirs, expected, changed) => {
    const { store, correct } = begin();
    store(theirs);
    expect(await correct(written, changed)).toEqual({ ...record, ...expected });
  },
);

// Here both sides changed the same text or the same member since the form began, so neither can be
// kept silently.
test.each([
  ["a text", { text: "<p>Mine</p>" }, { text: "<p>Theirs</p>" }],
  [
    "a member of an address",
    lyon,
    { address: { ...moved, city: "Nice" } },
    { address: { city: "Lyon" } },
  ],
  ["an address that is gone", lyon, { address: null }, { address: { city: "Lyon" } }],
])(
  "that somebody else has changed %s too is told of once",
  async (_what, written, theirs, changed?: object) => {
    const { store, correct } = begin();
    store(theirs);
    // The first try gives nothing to send, but remembers which paths the person was told of.
    expect(await correct(written, changed)).toBeUndefined();
    // Whatever the API makes of it by then.
    store(JSON.parse(JSON.stringify(theirs).replace(/Theirs|Nice/, "$& again")));
    // The second try goes through even though the stored value has changed again: having been told
    // of the path is what counts, not the value seen then.
    expect(await correct(written, changed)).toMatchObject(changed ?? written);
  },
);

test("of a choice that two people began, the second keeps theirs by saving again", async () => {
  // After `read` the form begins without a list, so there is no common start from which Lea and
  // Omar could be merged. The second save replaces Omar instead of adding to him.
  const { store, read, correct } = begin();
  store({ people: null });
  read();
  store({ people: ["omar"] });
  expect(await correct({ people: ["lea"] })).toBeUndefined();
  expect(await correct({ people: ["lea"] })).toMatchObject({ people: ["lea"] });
});

test("one's own change whose answer was lost is nobody else's", async () => {
  const { store, correct } = begin();
  // This try's result is dropped and the store is set by hand in the next step, as if the answer
  // had got lost on its way.
  await correct({ text: '<p class="x">Tea &amp; cake</p>', options: { all: [], isOpen: false } });
  // The same change in another notation: no class, another entity for "&", a line break at the
  // end, and `isOpen: false` left out. None of that may pass for somebody else's work.
  store({ text: "<p>Tea &#38; cake</p>\n", options: { all: [] } });
  const next = { text: "<p>Tea</p>", options: { all: [1] } };
  expect(await correct(next)).toMatchObject(next);

  // Somebody else had added Omar before; put back is put back.
  store({ people: ["ines", "marc", "omar"] });
  expect(await correct({ people: ["ines"] })).toMatchObject({ people: ["ines", "omar"] });
  // What the last try gave, in another order. Compared with the form's start alone, Marc would be
  // known but no longer stored, and would be dropped as if somebody else had removed him.
  store({ people: ["omar", "ines"] });
  const all = { people: ["ines", "marc", "omar"] };
  expect(await correct({ people: ["ines", "marc"] })).toMatchObject(all);
});

test("an address that was entered for the first time can be corrected, though the answer was lost", async () => {
  // Beginning with null, the stored address is a change since the start, and only the memory of
  // what was sent tells that it is one's own.
  const { store, correct } = begin({ address: null });
  await correct({ address: moved });
  store({ address: moved });
  expect(await correct({ address: { ...moved, city: "Lyon" } })).toMatchObject({
    address: { ...moved, city: "Lyon" },
  });
});

test("what was read anew while something was typed is still somebody else's", async () => {
  const { form, store, read, correct } = begin();
  form.setValue("title", "Mine", { shouldDirty: true });
  store({ title: "Theirs", text: "<p>Theirs</p>" });
  // The title was typed in, so its starting point stays "Canteen"; the untouched text now begins
  // with "Theirs". Hence the text can be replaced at once, while the title is still reported.
  read();
  expect(await correct({ text: "<p>Mine</p>" })).toMatchObject({ text: "<p>Mine</p>" });
  expect(await correct({ title: "Mine" })).toBeUndefined();
});

test("a text of one's own that somebody else has put back is theirs", async () => {
  const { form, store, read, correct } = begin();
  for (const title of ["Tea", "Coffee"]) {
    form.setValue("title", title, { shouldDirty: true });
    expect(await correct({ title })).toMatchObject({ title });
    store({ title });
    read();
  }
  // "Tea" was sent from here too, but reading "Coffee" anew has cut the memory down to the last
  // title sent, so an older one counts as news.
  store({ title: "Tea" });
  expect(await correct({ title: "Cake" })).toBeUndefined();
});

const refusal = new CombinedGraphQLErrors({
  errors: [{ message: "", extensions: { code: "document/not-found" } }],
});

test.each([undefined, refusal])("what somebody else has deleted can't be saved", async (answer) => {
  const { store, correct } = begin();
  store(answer);
  // The spy stays on `toast.error` from one row to the next, so its calls are cleared before one
  // is counted.
  const tell = vi.spyOn(toast, "error").mockClear();
  expect(await correct({ title: "Tea" })).toBeUndefined();
  expect(tell).toHaveBeenCalledOnce();
});
