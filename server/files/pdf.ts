/** Characters of the Windows Latin encoding that Latin 1 lacks, as far as our texts use them. */
const windowsLatin: Partial<Record<string, number>> = {
  "€": 0x80,
  "…": 0x85,
  Œ: 0x8c,
  "‘": 0x91,
  "’": 0x92,
  "“": 0x93,
  "”": 0x94,
  "•": 0x95,
  "–": 0x96,
  "—": 0x97,
  œ: 0x9c,
  // French amounts are written with these spaces.
  "\u202F": 0xa0,
};

const encode = (text: string): Buffer =>
  Buffer.from(
    Array.from(text, (character) => {
      const code = windowsLatin[character] ?? character.codePointAt(0) ?? 0;
      return code < 256 ? code : 0x3f;
    }),
  );

/** A text as PDF writes it: in hexadecimal, so that nothing in it can end it. */
const literal = (text: string) => `<${encode(text).toString("hex")}>`;

/** Helvetica's widths, in thousandths of its size, of what amounts are made of. */
const widths: Partial<Record<string, number>> = {
  ",": 278,
  ".": 278,
  " ": 278,
  "\u00A0": 278,
  "\u202F": 278,
  "-": 333,
  i: 278,
  t: 333,
};
const widthOf = (text: string, size: number) =>
  Array.from(text).reduce((sum, character) => sum + (widths[character] ?? 556), 0) * (size / 1000);

interface TextStyle {
  size?: number;
  bold?: boolean;
  /** Red, green, blue, from 0 to 1. */
  colour?: [number, number, number];
  /** `x` is where the text ends; for amounts and numbers. */
  right?: boolean;
}

/** One A4 page; positions in points from its top left corner. */
export class PdfPage {
  private readonly commands: string[] = [];

  text(x: number, y: number, text: string, style: TextStyle = {}): this {
    const { size = 11, bold = false, colour = [0.13, 0.13, 0.2], right = false } = style;
    const start = right ? x - widthOf(text, size) : x;
    this.commands.push(
      `BT /${bold ? "B" : "R"} ${size} Tf ${colour.join(" ")} rg ${start.toFixed(2)} ${(842 - y).toFixed(2)} Td ${literal(text)} Tj ET`,
    );
    return this;
  }

  box(
    x: number,
    y: number,
    width: number,
    height: number,
    colour: [number, number, number] = [0.13, 0.13, 0.2],
  ): this {
    this.commands.push(`${colour.join(" ")} rg ${x} ${842 - y - height} ${width} ${height} re f`);
    return this;
  }

  /** The whole document. */
  toBytes(title: string): Uint8Array<ArrayBuffer> {
    const content = this.commands.join("\n");
    const font = (name: string) =>
      `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
    const objects = [
      "<< /Type /Catalog /Pages 2 0 R >>",
      "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
      "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 6 0 R /Resources << /Font << /R 4 0 R /B 5 0 R >> >> >>",
      font("Helvetica"),
      font("Helvetica-Bold"),
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      `<< /Title ${literal(title)} /Producer (Plenvo) >>`,
    ];
    let file = "%PDF-1.4\n";
    const offsets = objects.map((object, index) => {
      const offset = file.length;
      file += `${index + 1} 0 obj\n${object}\nendobj\n`;
      return offset;
    });
    const table = offsets
      .map((offset) => `${String(offset).padStart(10, "0")} 00000 n \n`)
      .join("");
    const size = objects.length + 1;
    file += `xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<< /Size ${size} /Root 1 0 R /Info 7 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
    return new Uint8Array(Buffer.from(file, "latin1"));
  }
}
