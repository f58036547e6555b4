import { PdfPage } from "../../files/pdf";

/** A heading and what stands under it. */
type Section = [heading: string, ...paragraphs: string[]];

export interface Paper {
  title: string;
  /** Who issues it, above the title. */
  from: string;
  /** Where and when, under the title. */
  about: string;
  sections: Section[];
}

const charactersPerLine = 88;

const linesOf = (paragraph: string): string[] => {
  const lines: string[] = [];
  let line = "";
  for (const word of paragraph.split(" ")) {
    if (line && line.length + word.length >= charactersPerLine) {
      lines.push(line);
      line = word;
    } else line = line ? `${line} ${word}` : word;
  }
  return [...lines, line];
};

const grey: [number, number, number] = [0.42, 0.43, 0.5];

/** A page of text, as an office prints it. */
export const drawPaper = ({ title, from, about, sections }: Paper): Uint8Array<ArrayBuffer> => {
  const page = new PdfPage()
    .text(56, 64, from, { size: 10, bold: true, colour: [0.32, 0.27, 0.85] })
    .text(56, 98, title, { size: 19, bold: true })
    .text(56, 118, about, { size: 10, colour: grey })
    .box(56, 132, 483, 0.7);
  let y = 162;
  for (const [heading, ...paragraphs] of sections) {
    page.text(56, y, heading, { size: 12, bold: true });
    y += 19;
    for (const paragraph of paragraphs) {
      for (const line of linesOf(paragraph)) {
        page.text(56, y, line, { size: 10.5 });
        y += 15;
      }
      y += 4;
    }
    y += 12;
  }
  return page.toBytes(title);
};
