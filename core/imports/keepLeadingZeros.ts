import { strFromU8, strToU8, unzipSync, zipSync } from "fflate";

const attribute = (tag: string, name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1];

/** How many digits the styles of cells show at least: five for "00000". */
const digitsByStyle = (styles: string): number[] => {
  const formats = new Map<string | undefined, number>();
  for (const [tag] of styles.matchAll(/<(?:\w+:)?numFmt\s[^>]*>/g)) {
    const [, zeros = ""] = /^(0{2,})(?:;|$)/.exec(attribute(tag, "formatCode") ?? "") ?? [];
    formats.set(attribute(tag, "numFmtId"), zeros.length);
  }
  const [cells = ""] = /<(?:\w+:)?cellXfs[\s>].*?<\/(?:\w+:)?cellXfs>/s.exec(styles) ?? [];
  return Array.from(
    cells.matchAll(/<(?:\w+:)?xf\s[^>]*>/g),
    ([tag]) => formats.get(attribute(tag, "numFmtId")) ?? 0,
  );
};

/** A cell up to its whole number; the formula that gave it may come before. */
const cell =
  /(<(?:\w+:)?c\s[^>]*"\s*>)(\s*(?:<(?:\w+:)?f\b[^<]*(?:<\/[^>]*>\s*)?)?<(?:\w+:)?v>)(\d+)(?=<)/g;

/**
 * A number that is shown as 00123 is an identifier, and becomes the text that people see. The reader of
 * spreadsheets knows nothing of formats but those of days, so it is given the file with such cells changed.
 */
export const keepLeadingZeros = (workbook: ArrayBuffer): ArrayBuffer => {
  const bytes = new Uint8Array(workbook);
  const [styles] = Object.values(
    unzipSync(bytes, { filter: ({ name }) => name.endsWith("/styles.xml") }),
  );
  const digits = styles ? digitsByStyle(strFromU8(styles)) : [];
  if (!digits.some(Boolean)) return workbook;

  const files = unzipSync(bytes, { filter: ({ name }) => /\.(xml|rels)$/.test(name) });
  for (const [name, content] of Object.entries(files))
    if (name.includes("/worksheets/") && name.endsWith(".xml"))
      files[name] = strToU8(
        strFromU8(content).replaceAll(cell, (all, tag: string, inner: string, value: string) => {
          const length = digits[Number(attribute(tag, "s"))] ?? 0;
          const isNumber = (attribute(tag, "t") ?? "n") === "n";
          if (!isNumber || value.length >= length) return all;
          const text = tag.replace(/\st="n"/, "").replace(">", ' t="str">');
          return text + inner + value.padStart(length, "0");
        }),
      );
  return zipSync(files, { level: 0 }).slice().buffer;
};
