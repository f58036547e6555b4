import { randomUUID } from "node:crypto";
import type { Uploads } from "../../files/uploads";
import { drawAllowancePaper, type Paper } from "./draw";

interface NewPaper extends Pick<Paper, "corrects" | "lines"> {
  company: Paper["company"] & { id: string };
  /** YYYY-MM */
  month: string;
  /** A month can have several. */
  number: number;
}

/** The middle of a month is in that month everywhere. */
export const periodStartOf = (month: string): string => `${month}-15T12:00:00.000Z`;

/** Draws and keeps an invoice, dated the first day after its month, or a credit note of a week later. */
export const keepPaper = (uploads: Uploads, { company, month, number, ...paper }: NewPaper) => {
  const [year, monthNumber] = month.split("-").map(Number) as [number, number];
  const createdAt = new Date(Date.UTC(year, monthNumber, paper.corrects ? 9 : 1, 7)).toISOString();
  const identifier = `${paper.corrects ? "AV" : "FS"}-${month}-${number}`;
  const periodStart = periodStartOf(month);
  const file = uploads.keep(
    {
      id: randomUUID(),
      originalName: `${identifier}.pdf`,
      mimetype: "application/pdf",
      type: "SUBVENTION_INVOICE",
      createdAt,
      companyId: company.id,
    },
    drawAllowancePaper({ company, identifier, createdAt, periodStart, ...paper }),
  );
  return { id: `${company.id}-${identifier}`, identifier, createdAt, fileId: file.id };
};
