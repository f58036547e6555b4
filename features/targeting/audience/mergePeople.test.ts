import { expect, test } from "vitest";
import { mergePeople } from "./mergePeople";

test("whom somebody else has chosen or taken out since stays so", () => {
  const before = ["both", "mineOut", "theirsOut"];
  const written = ["both", "theirsOut", "mineIn", "bothIn"];
  const now = ["both", "mineOut", "theirsIn", "bothIn"];
  expect(mergePeople(written, before, now)).toEqual(["both", "theirsIn", "bothIn", "mineIn"]);
});
