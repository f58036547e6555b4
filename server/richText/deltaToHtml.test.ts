/*
 * Checks how a document made of insert operations is turned into HTML, by exact strings. The cases
 * cover line formats and marks, nested lists, and input whose scripts, addresses or styles must
 * not take effect.
 */
import { expect, test } from "vitest";
import { deltaToHtml } from "./deltaToHtml";

type Operation = { insert: string | object; attributes?: object };
/**
 * One list item takes two operations, because the format of a line sits on the newline that ends
 * it. A level of 0 or none leaves indent out.
 */
const point = (text: string, list: string, indent?: number): Operation[] => [
  { insert: text },
  { insert: "\n", attributes: { list, ...(indent && { indent }) } },
];

test.each<[what: string, ops: Operation[], html: string]>([
  [
    "lines and marks",
    [
      { insert: "Big" },
      { insert: "\n", attributes: { header: 2, align: "center" } },
      { insert: "a " },
      { insert: "b", attributes: { bold: true, color: "#f00" } },
      { insert: "\n\n" },
    ],
    `<h2 style="text-align: center">Big</h2><p>a <span style="color: #f00"><strong>b</strong></span></p><p><br></p>`,
  ],
  [
    "lists in lists",
    [
      ...point("1", "bullet"),
      ...point("1a", "ordered", 1),
      ...point("2", "bullet"),
      { insert: "end" },
    ],
    "<ul><li>1<ol><li>1a</li></ol></li><li>2</li></ul><p>end</p>",
  ],
  [
    "nothing that runs",
    [
      {
        insert: "<script>",
        attributes: { link: "javascript:alert(1)", color: `red;background:url(x)"` },
      },
      { insert: { image: "javascript:alert(1)" } },
      { insert: { video: "https://evil.example/embed" } },
      { insert: { image: `https://a.example/"onerror="alert(1)` } },
    ],
    `<p>&lt;script&gt;<img src="https://a.example/&quot;onerror=&quot;alert(1)" alt=""></p>`,
  ],
])("a document as HTML: %s", (_what, ops, html) => {
  // Exact equality makes the nesting of marks count as well: the colour's span goes around strong,
  // not inside it.
  expect(deltaToHtml({ ops })).toBe(html);
});
