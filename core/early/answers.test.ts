import { expect, test, vi } from "vitest";
import { fetchEarly, sendEarly } from "./answers";

test("an early answer is taken once, and a lost one is asked for again", async () => {
  const fetch = vi.fn(async (_url: string) => new Response(`answer ${fetch.mock.calls.length}`));
  vi.stubGlobal("fetch", fetch);
  sendEarly("who", "/who");
  const texts = [await fetchEarly("who", "/who"), await fetchEarly("who", "/who")];
  expect(await Promise.all(texts.map((answer) => answer.text()))).toEqual(["answer 1", "answer 2"]);

  fetch.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  sendEarly("who", "/who");
  expect(await (await fetchEarly("who", "/who")).text()).toBe("answer 4");
});
