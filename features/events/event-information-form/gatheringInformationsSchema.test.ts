import i18next from "i18next";
import { expect, test } from "vitest";
import type { DeltaDocument } from "../../../ui/delta/delta";
import { gatheringInformationsSchema } from "./gatheringInformationsSchema";

const schema = gatheringInformationsSchema(i18next.t);

test.each<[what: string, ops: DeltaDocument["ops"], isWritten: boolean]>([
  ["nothing", [{ insert: "\n" }], false],
  ["blank lines", [{ insert: " \n" }, { insert: "\n", attributes: { header: 1 } }], false],
  [
    "words after an empty line",
    [{ insert: "\n" }, { insert: "Bold", attributes: { bold: true } }],
    true,
  ],
  ["a picture", [{ insert: { image: "data:image/png;base64,AA==" } }, { insert: "\n" }], true],
])("a description of %s", (_what, ops, isWritten) => {
  const cover = { id: "1", src: "/1.png" };
  const result = schema.safeParse({ name: "Party", description: { ops }, cover });
  expect(result.success).toBe(isWritten);
});
