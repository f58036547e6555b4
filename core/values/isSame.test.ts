// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { isSame } from "./isSame";

const delta = (...inserts: unknown[]) => ({ ops: inserts.map((insert) => ({ insert })) });

test.each<[what: string, one: unknown, other: unknown]>([
  [
    "order",
    { people: ["ines", "marc"], role: "ADMIN" },
    { role: "ADMIN", people: ["marc", "ines"] },
  ],
  [
    "order within a list of records",
    [{ id: 1, n: [1, 2] }, { id: 2 }],
    [{ id: 2 }, { n: [2, 1], id: 1 }],
  ],
  ["what is empty", { a: null, b: 0, c: false, d: "", e: [], f: [{}] }, undefined],
  ["blanks and capitals", " Rue  des Lilas\n", "rue des lilas"],
  ["parts of a second", new Date("2027-03-01T09:00:00.250Z"), "2027-03-01T09:00:00Z"],
  [
    "how HTML is written",
    '<p class="x">Tea &amp; <b>cake</b></p><p><br></p><p>At noon</p>',
    "<div>Tea &#38; <strong>cake</strong>\n</div>\n<p>at noon</p>",
  ],
  ["the address of a picture", '<p><img src="/a?s=1">Tea</p>', "<p><img src='/a?s=2'/>Tea</p>"],
  ["the address of a file", { id: "a", src: "/a?s=1" }, { id: "a", src: "/a?s=2" }],
  ["the picture of a description", delta({ image: "/a?s=1" }), delta({ image: "/a?s=2" })],
  [
    "when ages were counted",
    { gte: 3, referenceDate: new Date(0) },
    { gte: 3, referenceDate: "now" },
  ],
])("%s is no difference", (_what, one, other) => expect(isSame(one, other)).toBe(true));

test.each<[what: string, one: unknown, other: unknown]>([
  ["a word", "Rue des Lilas", "Rue du Lilas"],
  ["a blank between words", "<p>Tea</p><p>cake</p>", "<p>Teacake</p>"],
  ["another person", ["ines", "marc"], ["ines", "omar"]],
  ["the amount of a line", [{ id: "a", quantity: 1 }], [{ id: "a", quantity: 2 }]],
  ["names that change places", { first: "Ali", last: "Omar" }, { first: "Omar", last: "Ali" }],
  ["nobody and all but nobody", { id: { is: null } }, { id: { notIn: [] } }],
  ["with and without children", { count: { gt: 0 } }, { count: { eq: 0 } }],
  ["another second", new Date(1000), new Date(2000)],
  [
    "where a link leads",
    '<a href="https://a.example">Tea</a>',
    '<a href="https://b.example">Tea</a>',
  ],
  ["a heading", "<h2>Tea</h2>", "<p>Tea</p>"],
  ["another file", { id: "a", src: "/a" }, { id: "b", src: "/a" }],
  ["the order of a description's lines", delta("Tea\n", "Cake\n"), delta("Cake\n", "Tea\n")],
])("%s is a difference", (_what, one, other) => expect(isSame(one, other)).toBe(false));
