/*
 * Builds small Word and Excel files in memory, by writing their XML parts as strings and zipping
 * them. Both exported functions take the same path: text is escaped into markup, the fixed parts
 * declare the content types and the links between parts, and `pack` turns the map of paths to text
 * into one archive. Nothing is read from disk or kept between calls.
 */
import { strToU8, zipSync } from "fflate";

/**
 * The ampersand goes first; otherwise the one in a fresh `&lt;` would be escaped a second time.
 */
const escape = (text: string) =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");

const head = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const openXml = "http://schemas.openxmlformats.org";
const relations = `${openXml}/officeDocument/2006/relationships`;

/**
 * The one relationship has the id `rId1`, by which the workbook names its sheet. A target is
 * relative to the part that owns the relations, so `worksheets/sheet1.xml` lies below `xl/`.
 */
const relationsFile = (type: string, target: string) =>
  `${head}<Relationships xmlns="${openXml}/package/2006/relationships"><Relationship Id="rId1" Type="${relations}/${type}" Target="${target}"/></Relationships>`;

const typesFile = (parts: [path: string, type: string][]) =>
  `${head}<Types xmlns="${openXml}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Default Extension="xml" ContentType="application/xml"/>${parts
    .map(
      ([path, type]) =>
        `<Override PartName="/${path}" ContentType="application/vnd.openxmlformats-officedocument.${type}.main+xml"/>`,
    )
    .join("")}</Types>`;

const pack = (files: Record<string, string>): Uint8Array<ArrayBuffer> =>
  zipSync(
    Object.fromEntries(Object.entries(files).map(([path, text]) => [path, strToU8(text)])),
    // The same bytes at each start.
    { mtime: "2024-01-01T12:00:00" },
  );

/** A letter for a word processor: its title, then a paragraph for each text. */
export const wordFile = (title: string, paragraphs: string[]): Uint8Array<ArrayBuffer> => {
  const paragraph = (text: string, style = "") =>
    `<w:p><w:pPr><w:spacing w:after="200"/></w:pPr><w:r><w:rPr>${style}</w:rPr><w:t xml:space="preserve">${escape(text)}</w:t></w:r></w:p>`;
  // Word counts sizes in half points, so 36 gives a title of 18 points.
  const body = [
    paragraph(title, '<w:b/><w:sz w:val="36"/>'),
    ...paragraphs.map((text) => paragraph(text)),
  ].join("");
  return pack({
    "[Content_Types].xml": typesFile([["word/document.xml", "wordprocessingml.document"]]),
    "_rels/.rels": relationsFile("officeDocument", "word/document.xml"),
    "word/document.xml": `${head}<w:document xmlns:w="${openXml}/wordprocessingml/2006/main"><w:body>${body}</w:body></w:document>`,
  });
};

export type Row = (string | number)[];

/** A workbook with one sheet. */
export const sheetFile = (name: string, rows: Row[]): Uint8Array<ArrayBuffer> => {
  // Numbers are stored as values, so that they can be calculated with. Text stands in its cell,
  // which spares a part for shared strings.
  const cell = (value: string | number, place: string) =>
    typeof value === "number"
      ? `<c r="${place}"><v>${value}</v></c>`
      : `<c r="${place}" t="inlineStr"><is><t xml:space="preserve">${escape(value)}</t></is></c>`;
  // A row holds at most eight values, for columns A to H. Places count from 1: the second value of
  // the first row is at B1.
  const line = (row: Row, index: number) =>
    `<row r="${index + 1}">${row.map((value, column) => cell(value, `${"ABCDEFGH"[column]}${index + 1}`)).join("")}</row>`;
  const content = rows.map(line).join("");
  const main = `${openXml}/spreadsheetml/2006/main`;
  // `typesFile` ends each type in `.main+xml`, which suits the workbook but not a worksheet, hence
  // the replacement.
  return pack({
    "[Content_Types].xml": typesFile([
      ["xl/workbook.xml", "spreadsheetml.sheet"],
      ["xl/worksheets/sheet1.xml", "spreadsheetml.worksheet"],
    ]).replace("worksheet.main+xml", "worksheet+xml"),
    "_rels/.rels": relationsFile("officeDocument", "xl/workbook.xml"),
    "xl/_rels/workbook.xml.rels": relationsFile("worksheet", "worksheets/sheet1.xml"),
    "xl/workbook.xml": `${head}<workbook xmlns="${main}" xmlns:r="${relations}"><sheets><sheet name="${escape(name)}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    "xl/worksheets/sheet1.xml": `${head}<worksheet xmlns="${main}"><cols><col min="1" max="1" width="42" customWidth="1"/><col min="2" max="6" width="18" customWidth="1"/></cols><sheetData>${content}</sheetData></worksheet>`,
  });
};
