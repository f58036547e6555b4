// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import * as z from "zod/mini";
import { holdValues } from "./holdValues";
import { useSchemaForm } from "./useSchemaForm";

const validationSchema = z.object({
  city: z.string(),
  place: z.object({ zip: z.string(), name: z.string() }),
});

test("what is typed while a form is being saved stays, and can be saved next", () => {
  const { result } = renderHook(() => {
    const form = useSchemaForm({
      validationSchema,
      defaultValues: { city: "Lyon", place: { zip: "69002", name: "" } },
    });
    // As a field that is drawn does.
    form.register("place.name");
    // Reading dirtyFields while rendering subscribes to it; the library tracks only those parts of
    // formState that were read.
    return { form, dirty: form.formState.dirtyFields };
  });
  const { form } = result.current;
  act(() => form.setValue("city", " Paris ", { shouldDirty: true }));
  // The dividing line: the city was changed before it and counts as sent, the name changes after
  // it and counts as typed meanwhile.
  const takeSaved = holdValues(form);
  act(() => form.setValue("place.name", "Siège", { shouldDirty: true }));
  // Somebody else had changed the postcode.
  act(() => void takeSaved({ city: "Paris", place: { zip: "69003", name: "" } }));
  // The zip still equals its held "69002", so the saved "69003" wins; the name differs from its
  // held "", so "Siège" stays.
  expect(form.getValues()).toEqual({ city: "Paris", place: { zip: "69003", name: "Siège" } });
  expect(result.current.dirty).toEqual({ place: { name: true } });
});

test("the caret stays in the middle of a text that is changed while it is being saved", () => {
  const defaultValues = { city: "Lyon", place: { zip: "", name: "" } };
  const { result } = renderHook(() => useSchemaForm({ validationSchema, defaultValues }));
  const form = result.current;
  const input = document.body.appendChild(document.createElement("input"));
  // With a real element registered, a reset writes into the page, which is what could move the
  // caret.
  form.register("city").ref(input);
  const takeSaved = holdValues(form);
  input.value = "Le Lyon";
  act(() => form.setValue("city", input.value, { shouldDirty: true }));
  // After "Le ". Assigning a different text would send the caret to the end, at 7.
  input.setSelectionRange(3, 3);
  act(() => void takeSaved());
  expect([input.value, input.selectionStart]).toEqual(["Le Lyon", 3]);
});
