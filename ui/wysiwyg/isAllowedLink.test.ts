// @vitest-environment happy-dom
import { Editor } from "@tiptap/core";
import { expect, test } from "vitest";
import { createExtensions } from "./extensions";

// The addresses go through the editor's setLink command, so the rule is tested as createExtensions
// sets it up. The one with a port is refused because its colon makes "demo.example:" count as the
// scheme.
test.each([
  ["demo.example/page", true],
  ["https://demo.example", true],
  ["mailto:lea@demo.example", true],
  ["tel:+33102030405", true],
  ["ftp://demo.example", false],
  ["demo.example:8080/page", false],
  ["javascript:alert(1)", false],
  ["java\nscript:alert(1)", false],
  ["https://", false],
])("%s may become a link: %s", (href, allowed) => {
  const editor = new Editor({ extensions: createExtensions(""), content: "<p>a</p>" });
  expect(editor.chain().selectAll().setLink({ href }).run()).toBe(allowed);
  editor.destroy();
});
