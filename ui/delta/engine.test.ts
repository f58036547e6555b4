// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { createDeltaEngine } from "./engine";
import { linkTypedAddress } from "./linkTypedAddress";

const start = () => createDeltaEngine(document.body.appendChild(document.createElement("div")), "");

test.each(["", ",", "?!"])(
  "a typed web address is linked to the letter, behind a picture and before %j",
  (punctuation) => {
    const engine = start();
    const picture = { insert: { image: "https://demo.example/a.png" } };
    const typed = `See www.lumen.example${punctuation} `;
    engine.setContents([picture, { insert: `${typed}now\n` }]);
    engine.setSelection(1 + typed.length);
    linkTypedAddress(engine);
    expect(engine.getContents().ops).toEqual([
      picture,
      { insert: "See " },
      { insert: "www.lumen.example", attributes: { link: "https://www.lumen.example" } },
      { insert: `${punctuation} now\n` },
    ]);
  },
);

test("a picture right behind an address leaves it as it was typed", () => {
  const engine = start();
  const written = [
    { insert: "www.lumen.example" },
    { insert: { image: "https://demo.example/a.png" } },
    { insert: " \n" },
  ];
  engine.setContents(written);
  engine.setSelection("www.lumen.example_ ".length);
  linkTypedAddress(engine);
  expect(engine.getContents().ops).toEqual(written);
});

test.each([
  [" demo.example/a ", "https://demo.example/a"],
  ["demo.example/Help:Start", "https://demo.example/Help:Start"],
  ["http://demo.example", "http://demo.example"],
  ["lea@demo.example", "mailto:lea@demo.example"],
  ["mailto:lea@demo.example", "mailto:lea@demo.example"],
  ["tel:+33102030405", "tel:+33102030405"],
  ["javascript:alert(1)", undefined],
  [" ", undefined],
])("a link to %j leads to %j", (address, link) => {
  const engine = start();
  engine.setContents([{ insert: "Programme\n", attributes: { color: "red" } }]);
  engine.formatText(0, 4, "link", "https://demo.example/old");
  engine.formatText(0, 9, "link", address);
  expect(engine.getFormat(0, 9)).toEqual({ color: "red", ...(link && { link }) });
  expect(engine.root.querySelector("a")?.getAttribute("href")).toBe(link);
});

test("a pasted table keeps a line for each row, its headings included", () => {
  const engine = start();
  engine.clipboard.dangerouslyPasteHTML(`<p>Prices</p><table><caption>By age</caption>
    <thead>
      <tr><th>Age</th><th>Price</th></tr>
    </thead>
    <tbody>
      <tr><td>Child</td><td><p>5 €</p></td></tr>
    </tbody></table>`);
  expect(engine.getText()).toBe("Prices\nBy age\nAge | Price\nChild | 5 €\n");
});

test("points of Word that are pasted with a table stay a list", () => {
  const engine = start();
  engine.clipboard.dangerouslyPasteHTML(`<html xmlns:w="urn:schemas-microsoft-com:office:word">
    <p style="mso-list:l0 level1 lfo1"><![if !supportLists]>·<![endif]>Bring a coat</p>
    <table><tr><td>Child</td><td>5 €</td></tr></table></html>`);
  expect(engine.getContents().ops).toEqual([
    { insert: "Bring a coat" },
    { insert: "\n", attributes: { list: "bullet" } },
    { insert: "Child | 5 €\n" },
  ]);
});

test.each([false, true])("Tab leaves the text, also from a list; with Shift: %s", (shiftKey) => {
  const engine = start();
  engine.setContents([{ insert: "Programme" }, { insert: "\n", attributes: { list: "bullet" } }]);
  engine.setSelection(0);
  const tab = new KeyboardEvent("keydown", { key: "Tab", shiftKey, cancelable: true });
  expect(engine.root.dispatchEvent(tab)).toBe(true);
});
