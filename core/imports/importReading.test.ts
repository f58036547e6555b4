import { expect, test } from "vitest";
import writeXlsxFile from "write-excel-file/node";
import english from "../../public/locales/en/usersImport.json";
import french from "../../public/locales/fr/usersImport.json";
import { bestMatch } from "./bestMatch";
import { titlesAt, toImportTable } from "./importTable";
import { toInputHeaders } from "./inputHeaders";
import { normalizeHeaderKey } from "./normalizeHeaderKey";
import { readRows } from "./readRows";

const read = async (name: string, content: string | Uint8Array) => {
  const bytes = typeof content === "string" ? new TextEncoder().encode(content) : content;
  const rows = await readRows(name, new Uint8Array(bytes).buffer);
  const table = toImportTable(rows, titlesAt(rows));
  return { ...table, headers: toInputHeaders(table) };
};

test.each([
  ["Prénom", "firstName"],
  ["Surname", "lastName"],
  ["Forename", "firstName"],
  ["Title", undefined],
  ["Date de naissance du conjoint", undefined],
  ["Date de naissance ayant droit", undefined],
  ["Enfant 1 - date de naissance", undefined],
  ["Adresse e-mail du manager", undefined],
  ["Date de départ en retraite", undefined],
  ["Nom de naissance", "lastName"],
  ["E-mail professionnel (obligatoire)", "email"],
  ["E-mail personnel", "contactEmail"],
  ["Date d’arrivée", "companyMembership_joinedAt"],
  ["Type d'accès", "companyMembership_role"],
  ["Centre de coût", undefined],
  ["Matricule", undefined],
  ["", undefined],
])("the column %s stands for %s", (title, field) => {
  const header = { label: title, value: normalizeHeaderKey(title) };
  expect(bestMatch(title)).toEqual(field && { match: field, header, score: 1 });
});

test.each([english, french])("a file with our own labels is understood", (labels) => {
  for (const [key, label] of Object.entries(labels.hooks.companyBaseFields))
    expect([label, bestMatch(label)?.match.toLowerCase()]).toEqual([label, key.toLowerCase()]);
});

test.each([
  ["a last line break", "E-mail;Nom\r\na@x.fr;Ng\r\n", 1],
  ["empty lines anywhere", "\r\n\r\nE-mail;Nom\r\n\r\n\r\na@x.fr;Ng\r\n\r\n", 5],
  ["a heading", "Effectifs\nE-mail;Nom\na@x.fr;Ng\n", 2],
  ["commas in every text", "E-mail;Nom\na@x.fr;Ng, Bo\n", 1],
  ["line breaks in a text", 'E-mail;Nom\na@x.fr;"Ng\n\nBo"\n', 1],
  ["tabs", "E-mail\tNom\na@x.fr\tNg\n", 1],
  ["commas", "E-mail,Nom\na@x.fr,Ng; Bo\n", 1],
])("a CSV file with %s has its two columns", async (_, content, index) => {
  const { headers, rows } = await read("people.csv", content);
  expect(headers.map(({ label }) => label)).toEqual(["E-mail", "Nom"]);
  expect(rows).toEqual([{ index, cells: ["a@x.fr", expect.stringContaining("Ng")] }]);
});

test("one column needs no separator, known title or not", async () => {
  const { headers, rows } = await read("leavers.csv", "\n\nBadge\n12\n\n13\n");
  expect(headers).toEqual([{ label: "Badge", value: "badge", sampleValues: ["12", "13"] }]);
  expect(rows).toHaveLength(2);
});

test("a template's keys are no person; samples skip what is empty", async () => {
  const { rows, headers } = await read(
    "people.CSV",
    "Prénom;Nom;E-mail;\nfirstname;lastname;email;\nAda;;a@x.fr;0\n\nBo;;b@x.fr;\nCy;Ng;c@x.fr;z\n",
  );
  expect(rows.map(({ index }) => index)).toEqual([2, 4, 5]);
  expect(headers).toEqual([
    { label: "Prénom", value: "prenom", sampleValues: ["Ada", "Bo"] },
    { label: "Nom", value: "nom", sampleValues: ["Ng"] },
    { label: "E-mail", value: "e-mail", sampleValues: ["a@x.fr", "b@x.fr"] },
    { label: "Colonne 4", value: "colonne_4", sampleValues: ["0", "z"] },
  ]);
  expect((await read("a.csv", "Prénom,Mail\nEmail, email\n")).rows).toHaveLength(1);
});

test("titles are found below other lines, days stay days and guarded texts are plain again", async () => {
  const day = new Date(Date.UTC(1990, 11, 31));
  const text = (value: string) => ({ value });
  const file = await writeXlsxFile([
    [text("Effectifs de novembre"), null, null],
    [null, null, null],
    [text("Nom"), text("Téléphone"), text("Date de naissance")],
    [text("Ng"), text("'+33612345678"), { value: day, type: Date, format: "dd/mm/yyyy" }],
  ]).toBuffer();
  const { rows, headers } = await read("people.xlsx", file);
  expect(headers.map(({ label }) => label)).toEqual(["Nom", "Téléphone", "Date de naissance"]);
  expect(rows).toEqual([{ index: 3, cells: ["Ng", "+33612345678", "1990-12-31"] }]);
});

test("an identifier keeps the zeros that the spreadsheet shows; amounts and texts are as they were", async () => {
  const text = (value: string) => ({ value });
  const shown = (value: number, format: string) => ({ value, type: Number, format });
  const file = await writeXlsxFile([
    [text("Nom"), text("Matricule"), text("Prime"), text("Badge")],
    [text("Ng"), shown(123, "00000"), shown(7, "0.00"), { value: 42 }],
    [text("Bo"), null, shown(1200, "#,##0"), shown(9, "000")],
    [text("Li"), shown(123456, "00000"), null, text("12")],
  ]).toBuffer();
  const { rows } = await read("people.xlsx", file);
  expect(rows.map(({ cells }) => cells)).toEqual([
    ["Ng", "00123", 7, 42],
    ["Bo", null, 1200, "009"],
    ["Li", 123456, null, "12"],
  ]);
});

test("old French files and UTF-16 keep their accents; lines may end in several ways; what is no table is refused", async () => {
  // \x9c and \x92 are œ and ’ in the alphabet of Windows.
  const windows = "Prénom;Nom\nZoé;Lec\u009cur d\u0092Or";
  const latin = Uint8Array.from(windows, (letter) => letter.charCodeAt(0));
  expect((await read("a.csv", latin)).rows[0]?.cells).toEqual(["Zoé", "Lecœur d’Or"]);
  const wide = new Uint8Array(
    Uint16Array.from("\uFEFFNom\nZoé", (sign) => sign.charCodeAt(0)).buffer,
  );
  expect((await read("a.csv", wide)).rows[0]?.cells).toEqual(["Zoé"]);
  expect((await read("a.csv", "Nom;E-mail\r\nNg;a@x.fr\nBo;b@x.fr\n")).rows).toHaveLength(2);
  await expect(read("a.csv", "\n\n")).rejects.toThrow("No headers found in file");
  await expect(read("a.csv", 'a,b\n"open,c\n')).rejects.toThrow();
  const picture = Uint8Array.of(0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 0, 0, 0);
  await expect(read("people.xlsx", picture)).rejects.toThrow();
  await expect(read("people.csv", picture)).rejects.toThrow();
  await expect(read("people.xlsx", "")).rejects.toThrow();
});
