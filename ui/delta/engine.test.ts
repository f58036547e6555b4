// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { createDeltaEngine } from "./engine";
import { linkTypedAddress } from "./linkTypedAddress";

const start = () => createDeltaEngine(document.body.appendChild(document.createElement("div")), "");

test("a typed web address is linked to the letter, also behind a picture", () => {
  const engine = start();
  const picture = { insert: { image: "https://demo.example/a.png" } };
  engine.setContents([picture, { insert: "See www.lumen.example now\n" }]);
  engine.setSelection("_See www.lumen.example ".length);
  linkTypedAddress(engine);
  expect(engine.getContents().ops).toEqual([
    picture,
    { insert: "See " },
    { insert: "www.lumen.example", attributes: { link: "https://www.lumen.example" } },
    { insert: " now\n" },
  ]);
});
