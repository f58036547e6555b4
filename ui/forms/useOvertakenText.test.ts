// @vitest-environment happy-dom
import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import * as z from "zod/mini";
import { useOvertakenText } from "./useOvertakenText";
import { useSchemaForm } from "./useSchemaForm";

test("what somebody else has written is told of once, what one has sent oneself never", async () => {
  // The hook is drawn once, so the form's own start stays "Begun" whatever is stored later.
  let stored = "<p>Begun</p>";
  const { result } = renderHook(() => {
    const form = useSchemaForm({
      validationSchema: z.object({ text: z.string() }),
      defaultValues: { text: stored },
    });
    return useOvertakenText(form, "text", () => Promise.resolve(stored));
  });
  const isOvertaken = (text: string) => result.current({ text });

  // Nothing else is stored yet, but the text sent is remembered for the next call.
  expect(await isOvertaken('<p data-style="color: red">Tea &amp; cake</p>')).toBe(false);
  // Its answer was lost, and the server writes it in its own way.
  stored = "<p class='red'>Tea &#38; cake</p>\n";
  expect(await isOvertaken("<p>Tea</p>")).toBe(false);
  stored = "<p>Coffee</p>";
  // "Coffee" is neither the start nor anything sent. Telling of it makes it known, so the same
  // call then gives false.
  expect(await isOvertaken("<p>Tea</p>")).toBe(true);
  expect(await isOvertaken("<p>Tea</p>")).toBe(false);
  // The words are the same, but the added link makes it another text.
  stored = '<p><a href="https://lumen.example">Coffee</a></p>';
  expect(await isOvertaken("<p>Tea</p>")).toBe(true);
});
