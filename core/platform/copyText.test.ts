import { afterEach, expect, test, vi } from "vitest";
import { copyText } from "./copyText";

type Content = Record<string, Promise<Blob>>;
class Item {
  constructor(readonly content: Content) {}
}
const write = vi.fn(([item]: Item[]) => item?.content["text/plain"]);
const writeText = vi.fn(async () => {});

const openBrowser = (itemClass?: typeof Item) => {
  vi.stubGlobal("navigator", { clipboard: { write, writeText } });
  vi.stubGlobal("ClipboardItem", itemClass);
};
afterEach(() => vi.unstubAllGlobals());

test("a copy begins within the press, before its text is there", async () => {
  openBrowser(Item);
  let answer: (code: string) => void = () => {};
  const copying = copyText(new Promise<string>((resolve) => (answer = resolve)));
  expect(write).toHaveBeenCalledOnce();
  answer("CODE");
  expect(await copying).toBe(true);
  const content = await write.mock.results[0]?.value;
  expect(await content?.text()).toBe("CODE");
});

test("a browser without such copies gets the text once it is there", async () => {
  openBrowser();
  expect(await copyText(Promise.resolve("CODE"))).toBe(true);
  expect(writeText).toHaveBeenLastCalledWith("CODE");
});

test("without a text nothing is copied, also when the browser refused before the answer failed", async () => {
  openBrowser(Item);
  expect(await copyText(Promise.resolve(null))).toBe(false);
  write.mockRejectedValueOnce(new Error("refused"));
  let fail: (error: Error) => void = () => {};
  const answer = new Promise<string>((_resolve, reject) => (fail = reject));
  expect(await copyText(answer)).toBe(false);
  fail(new Error("no answer"));
  await expect(answer).rejects.toThrow("no answer");
});
